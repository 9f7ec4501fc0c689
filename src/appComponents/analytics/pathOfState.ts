import type { NavigationState } from '@react-navigation/native';
import { getDeepLinkUrlFromState } from '@/services/linking/getDeepLinkUrlFromState';
import { linkingConfig } from '@/services/linking/linkingConfig';

/** The URL path of the page that a navigation container shows, below the container's own `prefix`. */
export const pathOfState = (state: NavigationState | undefined, prefix = '') =>
  (prefix && `/${prefix.replace(/\/$/, '')}`) +
  (state ? getDeepLinkUrlFromState(state, linkingConfig, false) : '/');
