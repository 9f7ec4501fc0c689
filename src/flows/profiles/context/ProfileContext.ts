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

/** Data that the parts of one profile page share. */
export interface ProfileContextValue extends PassedOn {
  userId: string;
  /** Whether the page is shown in another site's iframe. */
  embedded: boolean;
  /** Whether the signed-in user has blocked the page's user. */
  isBlocked: boolean;
  /** In a preview, `profile` and `store` include the edits that aren't saved yet. */
  profile: Profile;
  store?: Store;
  isSeller: boolean;
  isCreator: boolean;
  presentationType: 'screen' | 'aside' | 'bottomSheet';
  userInterfaceStyle: UserInterfaceStyle;
  goBack: () => void;
  containerWidth: number;
  /** 'centered' if the window is wider than the page may be. */
  pageLayout: 'centered' | 'full';
  features$: BehaviorSubject<UserPublicFeatures>;
  /** Query parameters of the link that opened the page. */
  params: Readonly<Record<string, string | undefined>>;
  storeStatsInfo?: StoreStats | null;
  hideStoreStats: boolean;
  showHoursLiveStat: boolean;
}

export const ProfileContext = createContext<ProfileContextValue | undefined>(undefined);

/** Returns the data of the profile page around the caller, and throws outside of one. */
export const useProfileContext = (): ProfileContextValue => {
  const page = use(ProfileContext);
  if (!page) throw new Error('There is no profile page around this.');
  return page;
};
