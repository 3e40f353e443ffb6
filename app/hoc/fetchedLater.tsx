import { type ComponentType, type ReactNode, useLayoutEffect, useState } from 'react';

/**
 * A component whose code is fetched when it is first drawn, or earlier by `fetch`. React's own `lazy` holds it back for
 * 300 ms once its fallback was seen, however soon the code is there.
 */
export function fetchedLater<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let Fetched: ComponentType<Props> | undefined;
  let fetching: Promise<void> | undefined;
  const fetch = () =>
    (fetching ??= load().then((module) => {
      Fetched = module.default;
    }));

  function FetchedLater({ fallback, ...props }: Props & { fallback: ReactNode }) {
    const [Component, setComponent] = useState(() => Fetched);
    useLayoutEffect(() => {
      if (Component) return;
      fetch().then(
        () => setComponent(() => Fetched),
        (error) =>
          setComponent(() => {
            throw error;
          }),
      );
      // oxlint-disable-next-line react/exhaustive-deps -- it is fetched once
    }, []);
    return Component ? <Component {...(props as unknown as Props)} /> : fallback;
  }
  return Object.assign(FetchedLater, { fetch });
}
