import { Asset } from 'expo-asset';

const { localUri, uri } = Asset.fromModule(require('@assets/avatars/default-avatar.png'));
/** After an over-the-air update only `localUri` is set, and in browsers only `uri`. */
export const kDefaultAvatarUri = localUri ?? uri;
