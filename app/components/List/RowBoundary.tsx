import { Component, type ReactNode, useCallback } from 'react';

interface Props {
  /** After an error, another record is tried again. */
  item: unknown;
  children: ReactNode;
}

/** A record that cannot be drawn costs its own row and nothing else. */
export class RowBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { item: this.props.item, hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ item }: Props, state: { item: unknown }) =>
    item === state.item ? null : { item, hasFailed: false };

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

/** For the `renderItem` of a list. */
export const useGuardedRows = <Info extends { item: unknown }>(renderItem?: ((info: Info) => ReactNode) | null) =>
  useCallback((info: Info) => <RowBoundary item={info.item}>{renderItem?.(info)}</RowBoundary>, [renderItem]);
