import { createContext, use } from 'react';
import type { BehaviorSubject } from 'rxjs';
import type { UserPublicFeatures } from '@/appComponents/publicFeatures/kDefaultUserPublicFeatures';
import type { StoreStats } from '@/appComponents/storeStats/StoreStats';
import type { UserInterfaceStyle } from '@/components/layout/UserInterfaceIdiomProvider';
import type { ProfileRouteParams } from '@/components/navigation/routes';
import type { Profile } from '@/domain/profile/Profile';
import type { Store } from '@/domain/show/Store';

type PassedOn = Pick<
  ProfileRouteParams,
  'source' | 'sourceShow' | 'preview' | 'title' | 'initialTab' | 'initialNavigateTarget'
>;

/** What the parts of one profile page share. */
export interface ProfileContextValue extends PassedOn {
  userId: string;
  /** The page stands in another site's frame. */
  embedded: boolean;
  /** The signed-in user wants nothing of this one. */
  isBlocked: boolean;
  /** With the edits of a preview laid over it, as the store. */
  profile: Profile;
  store?: Store;
  isSeller: boolean;
  isCreator: boolean;
  presentationType: 'screen' | 'aside' | 'bottomSheet';
  userInterfaceStyle: UserInterfaceStyle;
  goBack: () => void;
  containerWidth: number;
  /** Centered where there is more room than the page takes. */
  pageLayout: 'centered' | 'full';
  features$: BehaviorSubject<UserPublicFeatures>;
  /** The query of the link that opened the page. */
  params: Readonly<Record<string, string | undefined>>;
  storeStatsInfo?: StoreStats | null;
  hideStoreStats: boolean;
  showHoursLiveStat: boolean;
}

export const ProfileContext = createContext<ProfileContextValue | undefined>(undefined);

/** The profile page around the caller. */
export const useProfileContext = (): ProfileContextValue => {
  const page = use(ProfileContext);
  if (!page) throw new Error('There is no profile page around this.');
  return page;
};
