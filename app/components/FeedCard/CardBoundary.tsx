import { Component, type ReactNode } from 'react';

interface Props {
  /** Another record gets another chance. */
  item: unknown;
  children: ReactNode;
}

/** A record that no card can draw costs its own row and nothing else. */
export class CardBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidUpdate({ item }: Props) {
    if (this.state.hasFailed && item !== this.props.item) this.setState({ hasFailed: false });
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
