import { type ReactNode, useLayoutEffect } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

const slots = new Map<string, BehaviorSubject<ReactNode>>();
const contentOf = (name: string) => {
  const content$ = slots.get(name) ?? new BehaviorSubject<ReactNode>(null);
  slots.set(name, content$);
  return content$;
};

/** Renders the `SlotContent` of another page. Unlike a `PortalHost` it keeps its content when closed and reopened. */
export const Slot = ({ name }: { name: string }) => useBehaviorSubject(contentOf(name))[0];

export const SlotContent = ({ name, children }: { name: string; children: ReactNode }) => {
  useLayoutEffect(() => {
    const content$ = contentOf(name);
    content$.next(children);
    return () => {
      // A newer `SlotContent` may have filled the slot already.
      if (content$.value === children) content$.next(null);
    };
  }, [name, children]);
  return null;
};
