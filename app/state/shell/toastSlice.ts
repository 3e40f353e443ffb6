import type { ReactNode } from 'react';
import { action, actionType, createReducer, on } from '../requests';

export interface ToastState {
  message: ReactNode;
  error: boolean;
  warning: boolean;
  /** In milliseconds. */
  duration: number;
}

const DURATION = 3000;
const initialState: ToastState = { message: null, error: false, warning: false, duration: DURATION };

const SHOW_TOAST_MESSAGE = actionType<Partial<ToastState>>('SHOW_TOAST_MESSAGE');
const HIDE_TOAST_MESSAGE = actionType('HIDE_TOAST_MESSAGE');

/** Queues an error above all screens; the root toaster shows one after the other. */
export const displayError = (message: ReactNode, duration = DURATION) =>
  action(SHOW_TOAST_MESSAGE, { message, duration, error: true });
export const hideToastMessage = () => action(HIDE_TOAST_MESSAGE);

export const toast = createReducer<ToastState>(initialState, [
  on(SHOW_TOAST_MESSAGE, (_state, shown) => ({ ...initialState, ...shown })),
  on(HIDE_TOAST_MESSAGE, (state) => {
    state.message = null;
  }),
]);
