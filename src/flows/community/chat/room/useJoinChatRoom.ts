import { useEffect, useState } from 'react';
import { useLoading } from '@/components/actions/useLoading';
import { retry } from '@/services/async/retry';
import { usePersistFn } from '@/services/async/usePersistFn';
import { chatFailures } from '@/services/chat/chatDebug';
import { type ActiveChat, useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import { useOnChatBackInTouch } from '@/services/chat/gateway/useOnChatBackInTouch';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId as signedInUserId } from '@/services/session/currentUserId';
import type { ChatRoomAddress, JoinState } from './ChatContext';

const ATTEMPTS = 5;
const joining: JoinState = { status: 'joining' };

/** The room entered last. The server knows only one room per user, and a leave request doesn't say which. */
let latestRoom: ActiveChat | undefined;
/** A stack: a room's page can cover the messages page, whose room becomes the active chat again afterwards. */
let activeRooms: ActiveChat[] = [];

/** Enters the room on the server, and leaves it on unmount. */
export const useJoinChatRoom = ({ roomId, transient, currentUserId, targetUserId }: ChatRoomAddress) => {
  const { defaultService } = useServiceFactory();
  const { activeChat$ } = useGlobalChatContext();
  const loading = useLoading();
  const [state, setState] = useState<JoinState>(joining);
  /** How many times joining was retried after a failure, by the user or on reconnecting. */
  const [renewals, setRenewals] = useState(0);

  useEffect(() => {
    if (currentUserId === targetUserId) return;
    let isOpen = true;
    const enter = async (attempt: number) => {
      if (!isOpen) return;
      // Retries don't block the screen: the user may be reading, or on another page by now.
      if (attempt === 1 && !renewals) loading.show();
      await defaultService.chatControllerEnterRoom({ enterRoomParam: { targetUserId } });
    };
    const settle = (outcome: JoinState) => {
      if (!isOpen) return;
      loading.hide();
      // Keep the old state after a repeated failure, so that the alert is shown only once.
      setState((before) => (before.status === outcome.status ? before : outcome));
    };
    retry(enter, ATTEMPTS, 'fixed').then(
      () => settle({ status: 'joined' }),
      (error) => {
        chatFailures.error(`join chat room ${roomId} failed`, error);
        settle({ status: 'failed', error });
      },
    );
    return () => {
      isOpen = false;
      loading.hide();
    };
  }, [roomId, currentUserId, targetUserId, defaultService, loading, renewals]);

  useEffect(() => {
    if (currentUserId === targetUserId) return;
    const room = { roomId, targetUserId };
    latestRoom = room;
    const setActiveRooms = (rooms: ActiveChat[]) => {
      if (transient) return;
      activeRooms = rooms;
      activeChat$.next(rooms.at(-1));
    };
    setActiveRooms([...activeRooms, room]);

    return () => {
      const lastEntered = latestRoom;
      // After another room was entered or another user signed in, a late retry would leave the wrong room.
      const isDue = () => latestRoom === lastEntered && signedInUserId() === currentUserId;
      const leave = async () => {
        if (isDue()) await defaultService.chatControllerLeaveRoom();
        // Re-enter the room beneath, or the messages read there would stay unread on the server.
        const beneath = activeRooms.at(-1)?.targetUserId;
        if (beneath && isDue())
          await defaultService.chatControllerEnterRoom({ enterRoomParam: { targetUserId: beneath } });
      };
      retry(leave, ATTEMPTS, 'fixed').catch((error) =>
        chatFailures.error(`leave chat room ${roomId} failed`, error),
      );
      setActiveRooms(activeRooms.filter((other) => other !== room));
    };
  }, [roomId, transient, currentUserId, targetUserId, defaultService, activeChat$]);

  const enterAgain = usePersistFn(() => {
    if (state.status === 'failed') setRenewals((count) => count + 1);
  });
  useOnChatBackInTouch(enterAgain);
  return { state, enterAgain };
};
