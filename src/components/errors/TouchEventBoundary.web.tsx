import type { PropsWithChildren } from 'react';

/** Nothing to do: in browsers, crash reports include the last clicks anyway. */
export const TouchEventBoundary = ({ children }: PropsWithChildren) => children;
