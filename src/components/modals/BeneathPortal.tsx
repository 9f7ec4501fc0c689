import { type PropsWithChildren, useEffect } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { Beneath } from './Beneath';

const covers$ = new BehaviorSubject(0);

/** For what stands in the slot "portal" and covers all pages as long as it is there. */
export const useCoverPages = () =>
  useEffect(() => {
    covers$.next(covers$.value + 1);
    return () => covers$.next(covers$.value - 1);
  }, []);

/** All pages. */
export const BeneathPortal = ({ children }: PropsWithChildren) => {
  const [covers] = useBehaviorSubject(covers$);
  return <Beneath isCovered={covers > 0}>{children}</Beneath>;
};
