import { type PropsWithChildren, useEffect, useState } from 'react';
import { beginLaunchTrackingSpan, endLaunchTrackingSpan, launchFinish } from './launchTracker';

type SpanProps = PropsWithChildren<{ name: string }>;

export const LaunchTrackBeginSpan = ({ name, children }: SpanProps) => {
  // An effect would come after those of the children, which may end the span.
  useState(() => beginLaunchTrackingSpan(name));
  return children;
};

export const LaunchTrackEndSpan = ({ name, children }: SpanProps) => {
  useEffect(() => endLaunchTrackingSpan(name), [name]);
  return children;
};

export const LaunchTrackFinish = () => {
  useEffect(launchFinish, []);
  return null;
};
