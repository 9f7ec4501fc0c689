import { createContext, type PropsWithChildren, use, useEffect, useRef, useState } from 'react';
import type { ShowMessageTokens } from '@/api/models/shows';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { isComment, isLightingBolt, isRandomPickerMessage, isUpvote } from '@/domain/show/showMessages';
import { usePersistFn } from '@/services/async/usePersistFn';
import { RtmService } from '@/services/channels/RtmService';
import { RtmTokenlessService } from '@/services/channels/RtmTokenlessService';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

const createServices = (showType: CurrentShow['type'], showId: string) => ({
  lightingBoltRTM: new RtmService(isLightingBolt),
  commentsRTM: new RtmService(isComment),
  chatUpvoteRTM: new RtmService(isUpvote),
  randomSelectorModalStateRTM: new RtmTokenlessService(
    `${showType}-${showId}-randomSelectorModalStateRTM`,
    isRandomPickerMessage,
  ),
});
type ShowChannels = ReturnType<typeof createServices>;

const leave = (services: ShowChannels | undefined) => {
  for (const service of Object.values(services ?? {})) void service.cleanup();
};

const RTMServiceContext = createContext<ShowChannels | undefined>(undefined);

/** The channels of the open show; undefined until they are ready, and in rooms without channels. */
export const useRTMService = () => use(RTMServiceContext);

interface RTMServiceProviderProps {
  show: CurrentShow;
  /** Without it the room has no channels. */
  createTokens?: () => Promise<ShowMessageTokens>;
}

/** Joins the show's message channels, and leaves them when the room closes. */
export const RTMServiceProvider = ({
  show,
  createTokens,
  children,
}: PropsWithChildren<RTMServiceProviderProps>) => {
  const { type } = show;
  const { identifier } = showInfo(show);
  const [provided, provide] = useState<ShowChannels>();
  const joined = useRef<ShowChannels>(undefined);
  const replaceBy = usePersistFn((services: ShowChannels | undefined) => {
    leave(joined.current);
    joined.current = services;
    provide(services);
  });

  useEffect(() => {
    if (!createTokens) return replaceBy(undefined);
    const services = createServices(type, identifier);
    let isLatest = true;
    const join = async () => {
      const tokens = await createTokens();
      await Promise.all([
        services.lightingBoltRTM.signIn(tokens.rtmLightningBolts),
        services.commentsRTM.signIn(tokens.rtmComments),
        services.chatUpvoteRTM.signIn(tokens.rtmCommentUpvotes),
      ]);
      await services.randomSelectorModalStateRTM.joinChannel();
      // Leave the channels of the old tokens only once the new ones are joined, so that no message is missed.
      if (isLatest) replaceBy(services);
      else leave(services);
    };
    join().catch(onErrorIgnore);
    return () => {
      isLatest = false;
    };
  }, [createTokens, type, identifier, replaceBy]);
  useEffect(() => () => replaceBy(undefined), [replaceBy]);

  return <RTMServiceContext value={createTokens && provided}>{children}</RTMServiceContext>;
};
