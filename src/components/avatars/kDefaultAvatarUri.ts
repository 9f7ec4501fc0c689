import { Asset } from 'expo-asset';

const { localUri, uri } = Asset.fromModule(require('@assets/avatars/default-avatar.png'));
/** Only the local address is there after a bundle update, and only the other one in browsers. */
export const kDefaultAvatarUri = localUri ?? uri;
