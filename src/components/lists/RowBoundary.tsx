import type { ReactNode } from 'react';

import { ErrorBoundary } from '../containers/ErrorBoundary';

type RowBoundaryProps = { record: unknown; children: () => ReactNode };

const Nothing = () => null;

/** A boundary doesn't catch what is thrown before its children are drawn. */
const Row = ({ draw }: { draw: () => ReactNode }) => draw();

/** Leaves out a row whose record can't be drawn, so that the list around it stays. */
export const RowBoundary = ({ record, children }: RowBoundaryProps) => (
  <ErrorBoundary record={record} Fallback={Nothing}>
    <Row draw={children} />
  </ErrorBoundary>
);
