import { appEnvironment } from '@/services/environment';
import { agoraChannels } from './agoraChannels';
import type { Channels } from './channels';
import { localChannels } from './localChannels';

/** The messaging service when the build has its key, else the local backend. */
export const createChannels = (): Channels =>
  appEnvironment.agoraAppId ? agoraChannels(appEnvironment.agoraAppId) : localChannels();
