import { Platform, TurboModuleRegistry } from 'react-native';
import type { ShareSingleOptions } from 'react-native-share';
import type { AppSharing } from './appSharing';
import { videoOnDevice } from './videoOnDevice';

/** The package throws as it loads in a build without its native side. */
const loadFacility = () => import('react-native-share');

const shareSingle = async (post: ShareSingleOptions) => {
  const { default: Share } = await loadFacility();
  const result = await Share.shareSingle(post);
  // On iOS the package takes its own answer for a refusal. What fails there, rejects.
  return Platform.OS === 'ios' ? { success: true } : result;
};

const facility: AppSharing = {
  isPackageInstalled: async (name) => {
    const { default: Share } = await loadFacility();
    return (await Share.isPackageInstalled(name)).isInstalled;
  },
  post: async (app, { url, type, backgroundVideo, attributionURL, appId = '' }) => {
    const { Social } = await loadFacility();
    // Android lets other apps read the files of the app's own cache only.
    const useInternalStorage = true;
    if (app === 'instagram' || app === 'facebook')
      return shareSingle({
        social: app === 'instagram' ? Social.Instagram : Social.Facebook,
        url,
        // A data URI becomes a file whose ending is taken from the type, and "image/*" has none.
        type: url?.match(/^data:([^;,]+)/)?.[1] ?? type,
        useInternalStorage,
      });
    return shareSingle({
      social: app === 'instagramStories' ? Social.InstagramStories : Social.FacebookStories,
      // The package puts only files into a story, on iOS too.
      backgroundVideo: backgroundVideo && (await videoOnDevice(backgroundVideo)),
      attributionURL,
      appId,
      useInternalStorage,
    });
  },
};

/** Missing in a build without the package's native side: then the phone's share sheet serves. */
export const appSharing = TurboModuleRegistry.get('RNShare') ? facility : null;
