import { type PropsWithChildren, startTransition, useEffect, useState } from 'react';

/** Renders its children only after the page around them is visible. On slow phones, the page then appears sooner. */
export const AfterPaint = ({ children }: PropsWithChildren) => {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => startTransition(() => setPainted(true)), []);
  return isPainted && children;
};
