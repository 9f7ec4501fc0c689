import { useEffect } from 'react';
import { defer, retry } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import type { RandomPickerMessage } from '@/domain/show/showMessages';
import { useOnBackInTouch } from '@/services/async/useOnBackInTouch';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { RtmTokenlessService } from '@/services/channels/RtmTokenlessService';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import {
  type RandomSelectorModalState,
  useRandomSelectorModalController,
  useRandomSelectorModalState,
} from './RandomSelectorModalContext';
import { useConnectWithSellerDashboard } from './useConnectWithSellerDashboard';

interface RandomSelectorRTMServiceConnectorProps {
  show: CurrentShow;
  rtmService: RtmTokenlessService<RandomPickerMessage>;
}

const messageOf = (showId: string, state: RandomSelectorModalState): RandomPickerMessage => {
  switch (state.type) {
    case 'rolling':
      return { showId, type: 'rolling', users: state.users };
    case 'showingResult':
      return { showId, type: 'showingResult', user: state.user };
    case 'inactive':
      return { showId, type: 'inactive' };
  }
};

/** Delay before a message that could not be sent is sent again, in ms. */
const NEXT_TRY = 3000;

const Host = ({ show, rtmService }: RandomSelectorRTMServiceConnectorProps) => {
  const showId = showInfo(show).identifier;
  const state = useRandomSelectorModalState();
  const send = usePersistFn((shown: RandomSelectorModalState) =>
    rtmService.postMessage(messageOf(showId, shown)),
  );
  const post = usePersistFn((shown: RandomSelectorModalState) => void send(shown).catch(onErrorIgnore));
  useEffect(() => {
    // Retries without limit: viewers who miss the message that ends the draw see it over the show until they close it.
    const sending = defer(() => send(state))
      .pipe(retry({ delay: NEXT_TRY }))
      .subscribe();
    return () => sending.unsubscribe();
  }, [send, state]);
  useEffect(() => () => post({ type: 'inactive' }), [post]);
  useConnectWithSellerDashboard(post);
  return null;
};

const Viewer = ({ show, rtmService }: RandomSelectorRTMServiceConnectorProps) => {
  const showId = showInfo(show).identifier;
  const controller = useRandomSelectorModalController();
  useEffect(() => {
    const listening = rtmService.channelMessage.subscribe((read) => {
      const message = read();
      if (message?.showId !== showId) return;
      if (message.type === 'rolling') controller.showRandomSelectingUsers(message.users);
      else if (message.type === 'showingResult') controller.showRandomSelectedUser(message.user);
      else controller.dismiss();
    });
    return () => listening.unsubscribe();
  }, [rtmService, showId, controller]);
  // After a lost connection, the draw may have ended, so close it. If it hasn't, its result still arrives.
  useOnBackInTouch(controller.dismiss);
  return null;
};

/** Shows the host's random draw to all viewers of the show. */
export const RandomSelectorRTMServiceConnector = (props: RandomSelectorRTMServiceConnectorProps) => {
  const userId = useCurrentUserId();
  return userId && showInfo(props.show).seller?.id === userId ? <Host {...props} /> : <Viewer {...props} />;
};
