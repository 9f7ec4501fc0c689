import { type PropsWithChildren, useEffect, useState } from 'react';
import { beginLaunchTrackingSpan, endLaunchTrackingSpan, launchFinish } from './launchTracker';

type SpanProps = PropsWithChildren<{ name: string }>;

export const LaunchTrackBeginSpan = ({ name, children }: SpanProps) => {
  // Not in an effect: the children's effects would run first, and may already end the span.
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
