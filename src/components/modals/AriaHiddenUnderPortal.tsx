import { type PropsWithChildren, useEffect } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { AriaHiddenWhenCovered } from './AriaHiddenWhenCovered';

const covers$ = new BehaviorSubject(0);

/** For a component in the slot "portal" that covers all pages while it is mounted. */
export const useCoverPages = () =>
  useEffect(() => {
    covers$.next(covers$.value + 1);
    return () => covers$.next(covers$.value - 1);
  }, []);

/** Wraps all pages, and hides them from screen readers while something in the slot "portal" covers them. */
export const AriaHiddenUnderPortal = ({ children }: PropsWithChildren) => {
  const [covers] = useBehaviorSubject(covers$);
  return <AriaHiddenWhenCovered isCovered={covers > 0}>{children}</AriaHiddenWhenCovered>;
};
