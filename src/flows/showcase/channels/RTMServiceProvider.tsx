import { createContext, type PropsWithChildren, use, useEffect, useRef, useState } from 'react';
import type { ShowMessageTokens } from '@/api/models/shows';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { isComment, isLightingBolt, isRandomPickerMessage, isUpvote } from '@/domain/show/showMessages';
import { messagesMissed$ } from '@/services/async/messagesMissed$';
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

/** In ms. If joining takes longer, viewers would notice the missed comments. */
const MOMENT = 5000;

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
  /** The time of the first attempt to join, until one succeeds. */
  const waitingSince = useRef<number>(undefined);
  const replaceBy = usePersistFn((services: ShowChannels | undefined) => {
    leave(joined.current);
    joined.current = services;
    waitingSince.current = undefined;
    provide(services);
  });

  useEffect(() => {
    if (!createTokens) return replaceBy(undefined);
    if (!joined.current) waitingSince.current ??= Date.now();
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
      if (!isLatest) return leave(services);
      const hasMissedMessages = Date.now() - (waitingSince.current ?? Date.now()) > MOMENT;
      // Leave the channels of the old tokens only once the new ones are joined, so that no message is missed.
      replaceBy(services);
      if (hasMissedMessages) messagesMissed$.next(undefined);
    };
    join().catch(onErrorIgnore);
    return () => {
      isLatest = false;
    };
  }, [createTokens, type, identifier, replaceBy]);
  useEffect(() => () => replaceBy(undefined), [replaceBy]);

  return <RTMServiceContext value={createTokens && provided}>{children}</RTMServiceContext>;
};
