import type { AriaHiddenWhenCoveredProps } from './AriaHiddenWhenCovered';

/** Nothing to do: browsers hide from screen readers what is behind an element with `aria-modal`. */
export const AriaHiddenWhenCovered = ({ children }: AriaHiddenWhenCoveredProps) => children;
