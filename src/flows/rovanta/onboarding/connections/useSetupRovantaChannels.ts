/*
 * Turns the seller's connections into channels: it reads the connections, then what is available
 * through them, then the channels that exist already, and creates those that are missing. The
 * result keeps the order of the available channels and adds the picture URL of each, which the
 * setup flow hands to its next page.
 */
import { AvailableChannelTypeEnum, Platform } from '@/api/enums/postLinks';
import type { AvailableChannel, Channel } from '@/api/models/postLinks';
import type { RovantaAPI } from '@/services/postLinks/RovantaAPI';
import { useRovantaService } from '@/services/postLinks/useRovantaService';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';
import { readAvailableChannels } from './readAvailableChannels';

export type SetupChannel = Channel & Pick<AvailableChannel, 'profilePictureUrl'>;

/**
 * Creates a channel for each available one, one after the other. A retry reuses those that a failed run has created.
 */
export const setupChannels = async (service: RovantaAPI, { instagramOnly = false } = {}) => {
  const connections = await service.connectionsGet();
  // With instagramOnly, just the Ig connections are asked for their channels.
  const wanted = connections.filter(({ platform }) => !instagramOnly || platform === Platform.Ig);
  const available = await readAvailableChannels(service, wanted);
  const existing = await service.channelsGet();

  const create = ({ extId, name, type }: AvailableChannel) => {
    // Any type other than FbPage counts as Instagram.
    const platform = type === AvailableChannelTypeEnum.FbPage ? Platform.Fb : Platform.Ig;
    const connection = connections.find((one) => one.platform === platform);
    if (!connection) throw new Error(`Rovanta connection for platform ${platform} does not exist`);
    return service.channelsPost({ channelCreateRequest: { connectionId: connection.id, extId, name, type } });
  };
  const channels: SetupChannel[] = [];
  for (const one of available) {
    // A match goes by extId alone. A rejected post ends the loop and the whole run.
    const channel = existing.find(({ extId }) => extId === one.extId) ?? (await create(one));
    channels.push({ ...channel, profilePictureUrl: one.profilePictureUrl });
  }
  return channels;
};

export const useSetupRovantaChannels = () => {
  const service = useRovantaService();
  const instagramOnly = usePublicConfig()?.rovanta?.connect_ig_channels_only;
  // Nothing is requested until the returned function is called.
  return () => setupChannels(service, { instagramOnly });
};
