import { Component, type ReactNode } from 'react';
import type { StackPage } from './stack-page.ts';

interface Props {
  page: StackPage;
  children: ReactNode;
}

/** Closes a page that fails while it is drawn; React would take every other page away with it. */
export class PageBoundary extends Component<Props> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(): void {
    this.props.page.pop();
  }

  override render(): ReactNode {
    return this.state.hasFailed ? null : this.props.children;
  }
}
