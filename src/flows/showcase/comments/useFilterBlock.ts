import { useMemo } from 'react';
import { map } from 'rxjs';
import { commentCollectionRef } from '@/appComponents/currentShow/showCollections';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { collectionDoc } from '@/services/cloud';
import { useLocalObservable } from '@/services/observables/useLocalObservable';

const nothing: ReadonlySet<string> = new Set();

/** Returns the comments without those that the seller has hidden, whatever source they came from. */
export const useFilterBlock = <Item extends { id: string }>(items: Item[]) => {
  const show = useCurrentShow();
  const hidden = useLocalObservable(
    () =>
      collectionDoc(
        commentCollectionRef(show).where('visibility', 'in', ['blockedBySeller', 'deletedBySeller']),
      ).pipe(map((documents): ReadonlySet<string> => new Set(documents.map(({ id }) => id)))),
    [show.type, showInfo(show).identifier],
    nothing,
  );
  return useMemo(() => items.filter(({ id }) => !hidden.has(id)), [items, hidden]);
};
