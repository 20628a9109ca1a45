import { Component, type ReactNode } from 'react';

import { captureException } from '@/config/crashReporting/crashReporting';

type RowBoundaryProps = { record: unknown; children: ReactNode };
type RowBoundaryState = { record?: unknown; hasFailed: boolean };

/** Leaves out a row whose record can't be drawn, so that the list around it stays. */
export class RowBoundary extends Component<RowBoundaryProps, RowBoundaryState> {
  state: RowBoundaryState = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  /** Lists draw their next record with the same component. */
  static getDerivedStateFromProps({ record }: RowBoundaryProps, state: RowBoundaryState) {
    return record === state.record ? null : { record, hasFailed: false };
  }

  componentDidCatch(error: Error) {
    captureException(error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
