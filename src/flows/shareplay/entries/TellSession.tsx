import { useEffect } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { sharePlayViewed } from '@/services/shareplay/membership';
import { useJoinedAt } from '@/services/shareplay/sessionStreams';

const TellSession = ({ sessionId }: { sessionId: string }) => {
  const show = useCurrentShow();
  const profile = useCurrentUserProfile();
  const joinedAt = useJoinedAt(sessionId);
  // Joining writes the member's whole entry, over whatever the room has told before.
  useEffect(() => {
    if (profile && joinedAt) sharePlayViewed(show, profile, sessionId).catch(onErrorIgnore);
  }, [show, profile, sessionId, joinedAt]);
  return null;
};

export default TellSession;
