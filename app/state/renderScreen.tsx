import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { signedInStore, type StartingState } from './testStore';

/** Draws a screen in a test with all that it needs around it; `state` is laid over the initial one, slice by slice. */
export function renderScreen(element: ReactElement, state?: StartingState) {
  const store = signedInStore(state);
  render(element, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  return store;
}
