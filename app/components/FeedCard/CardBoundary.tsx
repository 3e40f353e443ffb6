import { Component, type ReactNode } from 'react';

interface Props {
  /** Another record gets another chance. */
  item: unknown;
  children: ReactNode;
}

/** A record that no card can draw costs its own row and nothing else. */
export class CardBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { item: this.props.item, hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ item }: Props, state: { item: unknown }) =>
    item === state.item ? null : { item, hasFailed: false };

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
