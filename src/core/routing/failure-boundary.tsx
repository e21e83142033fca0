import { Component, type ReactNode } from 'react';

interface Props {
  onFailure?: () => void;
  children?: ReactNode;
}

/** Takes away what fails while it is drawn; React would take everything else away with it. */
export class FailureBoundary extends Component<Props> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(): void {
    this.props.onFailure?.();
  }

  override render(): ReactNode {
    return this.state.hasFailed ? null : this.props.children;
  }
}
