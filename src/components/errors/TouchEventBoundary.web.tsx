import type { PropsWithChildren } from 'react';

/** In the browser the crash reports know the clicks by themselves. */
export const TouchEventBoundary = ({ children }: PropsWithChildren) => children;
