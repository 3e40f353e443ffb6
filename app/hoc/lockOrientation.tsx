import { type ComponentType, useEffect } from 'react';
import { lockToLandscape, lockToPortrait } from '../platform/orientation';

/** Fixes the orientation of the screen when the component is first shown; it stays until something else changes it. */
export function lockOrientation<Props extends object>(
  Component: ComponentType<Props>,
  mode: 'lockToPortrait' | 'lockToLandscape' = 'lockToPortrait',
) {
  return function Locked(props: Props) {
    useEffect(() => {
      if (mode === 'lockToLandscape') lockToLandscape();
      else lockToPortrait();
    }, []);
    return <Component {...props} />;
  };
}
