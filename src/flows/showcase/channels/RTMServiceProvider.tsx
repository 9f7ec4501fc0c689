import { createContext, type PropsWithChildren, use, useEffect, useRef, useState } from 'react';
import type { ShowMessageTokens } from '@/api/models/shows';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { isComment, isLightingBolt, isRandomPickerMessage, isUpvote } from '@/domain/show/showMessages';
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
  const lastOpened = useRef<Promise<void>>(undefined);

  useEffect(() => {
    if (!createTokens) return provide(undefined);
    const services = createServices(type, identifier);
    let isLatest = true;
    const open = async () => {
      const tokens = await createTokens();
      await Promise.all([
        services.lightingBoltRTM.signIn(tokens.rtmLightningBolts),
        services.commentsRTM.signIn(tokens.rtmComments),
        services.chatUpvoteRTM.signIn(tokens.rtmCommentUpvotes),
      ]);
      await services.randomSelectorModalStateRTM.joinChannel();
      if (isLatest) provide(services);
    };
    const opened = open().catch(onErrorIgnore);
    lastOpened.current = opened;
    return () => {
      isLatest = false;
      const leave = () => Object.values(services).forEach((service) => void service.cleanup());
      // If the channels are joined again with new tokens, leave only afterwards, so as to miss no message in between.
      opened.then(() => lastOpened.current).then(leave);
    };
  }, [createTokens, type, identifier]);

  return <RTMServiceContext value={createTokens && provided}>{children}</RTMServiceContext>;
};
