import { Platform, TurboModuleRegistry } from 'react-native';
import type { ShareSingleOptions } from 'react-native-share';
import type { AppSharing } from './appSharing';
import { videoOnDevice } from './videoOnDevice';

/** Import the package only when it's needed: it throws on import in a build without its native module. */
const loadFacility = () => import('react-native-share');

const shareSingle = async (post: ShareSingleOptions) => {
  const { default: Share } = await loadFacility();
  const result = await Share.shareSingle(post);
  // On iOS the package reports a success as `success: false`. A real failure rejects.
  return Platform.OS === 'ios' ? { success: true } : result;
};

const facility: AppSharing = {
  isPackageInstalled: async (name) => {
    const { default: Share } = await loadFacility();
    return (await Share.isPackageInstalled(name)).isInstalled;
  },
  post: async (app, { url, type, backgroundVideo, attributionURL, appId = '' }) => {
    const { Social } = await loadFacility();
    // On Android, other apps can't read the files that the package saves in the external cache.
    const useInternalStorage = true;
    if (app === 'instagram' || app === 'facebook')
      return shareSingle({
        social: app === 'instagram' ? Social.Instagram : Social.Facebook,
        url,
        // The package saves a data URI as a file and takes its extension from the type, but "image/*" has none.
        type: url?.match(/^data:([^;,]+)/)?.[1] ?? type,
        useInternalStorage,
      });
    return shareSingle({
      social: app === 'instagramStories' ? Social.InstagramStories : Social.FacebookStories,
      // Download the video first: the package can't put one from the web into an Instagram story, not even on iOS.
      backgroundVideo: backgroundVideo && (await videoOnDevice(backgroundVideo)),
      attributionURL,
      appId,
      useInternalStorage,
    });
  },
};

/** Null in a build without the package's native module: the phone's share sheet is used instead. */
export const appSharing = TurboModuleRegistry.get('RNShare') ? facility : null;
