import { type PropsWithChildren, use, useState } from 'react';
import { useIsUserBlocked } from '@/appComponents/commonActions/useIsUserBlocked';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { PublicFeaturesContext } from '@/appComponents/publicFeatures/PublicFeaturesContext';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useStoreStatsInfo } from '@/appComponents/storeStats/useStoreStatsInfo';
import { useAdaptiveContainerWidth } from '@/components/layout/useAdaptiveContainerWidth';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import { isCreatorProfile } from '@/domain/profile/isCreatorProfile';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { ProfileContext, type ProfileContextValue } from '@/flows/profiles/context/ProfileContext';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';
import { kMaxProfilePageWidth } from './kMaxProfilePageWidth';
import { storeStatsVisibility } from './storeStatsVisibility';
import { useSellerShow } from './useSellerShow';

type Derived =
  | 'userId'
  | 'isBlocked'
  | 'isSeller'
  | 'isCreator'
  | 'containerWidth'
  | 'features$'
  | 'storeStatsInfo'
  | 'hideStoreStats'
  | 'showHoursLiveStat';
export type ProfilePageProps = Omit<ProfileContextValue, Derived>;

/** Returns the previous object while the new one is shallowly equal, so that context consumers don't re-render. */
const useSteady = <Value extends object>(value: Value) => {
  const [last, setLast] = useState(value);
  if (isShallowEqual(last, value)) return last;
  setLast(value);
  return value;
};

export const ProfileContextProvider = ({ children, ...page }: PropsWithChildren<ProfilePageProps>) => {
  const { profile } = page;
  const userId = profile.id;
  const isSeller = isSellerProfile(profile);
  const isCreator = isCreatorProfile(profile);
  const storeStatsInfo = useStoreStatsInfo(isSeller ? userId : undefined);
  const show = useSellerShow(page);
  const value = useSteady<ProfileContextValue>({
    ...page,
    userId,
    isSeller,
    isCreator,
    isBlocked: useIsUserBlocked(userId),
    containerWidth: Math.min(useAdaptiveContainerWidth(), kMaxProfilePageWidth),
    features$: use(PublicFeaturesContext).features$,
    storeStatsInfo,
    ...storeStatsVisibility(storeStatsInfo, isCreator, usePublicConfig()),
  });
  const content = <ShowCaseNavigatorProvider>{children}</ShowCaseNavigatorProvider>;
  return (
    <ProfileContext value={value}>
      {show ? <CurrentShowProvider show={show}>{content}</CurrentShowProvider> : content}
    </ProfileContext>
  );
};
