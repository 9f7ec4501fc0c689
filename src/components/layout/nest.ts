import { cloneElement, type PropsWithChildren, type ReactElement } from 'react';

/** Puts each element inside the one before it. */
export const nest = (...elements: ReactElement<PropsWithChildren>[]) =>
  elements.reduceRight((inside, element) => cloneElement(element, undefined, inside));
