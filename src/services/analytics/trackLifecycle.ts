import { AppState, Linking } from 'react-native';
import { appEnvironment, isWeb } from '@/services/environment';
import { isForPage } from '@/services/linking/isForPage';
import { withoutSignInSecrets } from '@/services/linking/withoutSignInSecrets';
import AppStorage from '@/services/storage/AppStorage';
import { buildRevision } from '@/services/updates/buildRevision';
import { isRestartedAtRest } from '@/services/updates/restartAtRest';

type Track = (event: string, properties?: object) => void;
interface Client {
  track: Track;
  leave: () => void;
}

const SEEN_VERSION = 'com.kestrix.analytics.version';
const { version } = appEnvironment;
const build = buildRevision.code;

const trackInstallation = async (track: Track) => {
  const previous = await AppStorage.getData(SEEN_VERSION);
  if (previous === version) return;
  if (previous) track('Application Updated', { version, build, previous_version: previous });
  else track('Application Installed', { version, build });
  await AppStorage.storeData(SEEN_VERSION, version);
};

/** Tracks installations, updates, opening and leaving the app, and the deep links that open it. */
export const trackLifecycle = ({ track, leave }: Client) => {
  const trackOpened = (from_background: boolean) =>
    track('Application Opened', { version, build, from_background });
  void trackInstallation(track);
  trackOpened(false);
  AppState.addEventListener('change', (state) => {
    if (state === 'active') trackOpened(true);
    if (state !== 'background') return;
    track('Application Backgrounded');
    leave();
  });

  // In a browser every page has a URL anyway; deep links only matter in the phone app.
  if (isWeb) return;
  const trackLink = (url: string) => {
    if (isForPage(url)) track('Deep Link Opened', { url: withoutSignInSecrets(url) });
  };
  const trackFirstLink = async () => {
    const url = await Linking.getInitialURL();
    if (url && !(await isRestartedAtRest())) trackLink(url);
  };
  void trackFirstLink();
  Linking.addEventListener('url', ({ url }) => trackLink(url));
};
