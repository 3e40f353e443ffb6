import { createReducer } from '../requests';

export interface ChronicPainState {
  phoneWaitingNumber: number;
  /** The doctor's own practice. */
  practiceInfo: { kqvId?: string } | null;
}

const initialState: ChronicPainState = {
  phoneWaitingNumber: 0,
  practiceInfo: null,
};

export const chronicPain = createReducer<ChronicPainState>(initialState, []);
