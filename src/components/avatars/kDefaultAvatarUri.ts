import { Asset } from 'expo-asset';

export const kDefaultAvatarUri = Asset.fromModule(require('@assets/avatars/default-avatar.png')).uri;
