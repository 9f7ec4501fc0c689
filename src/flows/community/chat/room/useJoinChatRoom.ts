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

/** The server knows one room for each user, and a leave names none. */
let latestRoom: ActiveChat | undefined;
/** A room's page can lie over the messages page, whose own room is the active chat again afterwards. */
let activeRooms: ActiveChat[] = [];

/** Enters the room on the server, and leaves it when the caller goes. */
export const useJoinChatRoom = ({ roomId, transient, currentUserId, targetUserId }: ChatRoomAddress) => {
  const { defaultService } = useServiceFactory();
  const { activeChat$ } = useGlobalChatContext();
  const loading = useLoading();
  const [state, setState] = useState<JoinState>(joining);
  /** How often the user or a new connection has asked again after a refusal. */
  const [renewals, setRenewals] = useState(0);

  useEffect(() => {
    if (currentUserId === targetUserId) return;
    let isOpen = true;
    const enter = async (attempt: number) => {
      if (!isOpen) return;
      // Who reads meanwhile, or has gone on to another page, is not held up.
      if (attempt === 1 && !renewals) loading.show();
      await defaultService.chatControllerEnterRoom({ enterRoomParam: { targetUserId } });
    };
    const settle = (outcome: JoinState) => {
      if (!isOpen) return;
      loading.hide();
      // A refusal is told once.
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
      // A late attempt would leave the next room, or the next user's.
      const isDue = () => latestRoom === lastEntered && signedInUserId() === currentUserId;
      const leave = async () => {
        if (isDue()) await defaultService.chatControllerLeaveRoom();
        // Otherwise what the user goes on to read in the room beneath would stay unread on the server.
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
