import type { NavigationState } from '@react-navigation/native';
import { getDeepLinkUrlFromState } from '@/services/linking/getDeepLinkUrlFromState';
import { linkingConfig } from '@/services/linking/linkingConfig';

/** The web address of what a container shows, below the place where it stands. */
export const pathOfState = (state: NavigationState | undefined, prefix = '') =>
  (prefix && `/${prefix.replace(/\/$/, '')}`) +
  (state ? getDeepLinkUrlFromState(state, linkingConfig, false) : '/');
