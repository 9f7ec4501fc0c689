import { useMemo } from 'react';
import { useStore } from '@/appComponents/currentShow/useStore';
import { isStored } from '@/domain/basics/isStored';
import type { ProfilePreview } from '@/domain/profile/ProfilePreview';
import type { Store } from '@/domain/show/Store';

/** The store of the page's user, updated live; undefined if there is none. Suspends until that is known. */
export const useLoadStore = (userId: string | undefined, preview?: ProfilePreview): Store | undefined => {
  const document = useStore(userId);
  return useMemo(() => {
    const store = document && isStored(document) ? document : undefined;
    if (preview?.type !== 'store' || !userId) return store;
    const { name, bio, announcement } = preview;
    return { id: userId, profile: { id: userId }, ...store, name, bio, announcement };
  }, [document, preview, userId]);
};
