import { type PropsWithChildren, Suspense, useMemo } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useStableRef } from '@/services/observables/useStableRef';
import { kDefaultUserPublicFeatures } from './kDefaultUserPublicFeatures';
import { PublicFeaturesContext } from './PublicFeaturesContext';
import { useUserPublicFeatures } from './useUserPublicFeatures';

type OfUser = PropsWithChildren<{ userId: string }>;

const WithSellerPublicFeatures = ({ userId, children }: OfUser) => {
  const { features$ } = useUserPublicFeatures(userId);
  return (
    <PublicFeaturesContext value={useMemo(() => ({ features$ }), [features$])}>
      {children}
    </PublicFeaturesContext>
  );
};

const WithDefaultPublicFeatures = ({ children }: PropsWithChildren) => {
  const value = useStableRef(() => ({ features$: new BehaviorSubject(kDefaultUserPublicFeatures) }));
  return <PublicFeaturesContext value={value}>{children}</PublicFeaturesContext>;
};

/** Only sellers have settings for their public features; all other users have the defaults. */
export const PublicFeaturesContextProvider = ({
  userId,
  isSeller,
  children,
}: OfUser & { isSeller: boolean }) =>
  isSeller ? (
    <Suspense>
      <WithSellerPublicFeatures userId={userId}>{children}</WithSellerPublicFeatures>
    </Suspense>
  ) : (
    <WithDefaultPublicFeatures>{children}</WithDefaultPublicFeatures>
  );
