import type { WebPageAreaProps } from './types';

/** A browser keeps the focused field in view by itself. */
export const WebPageArea = ({ children }: WebPageAreaProps) => children;
