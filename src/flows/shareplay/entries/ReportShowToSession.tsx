import { useEffect } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { sharePlayViewed } from '@/services/shareplay/membership';
import { useJoinedAt } from '@/services/shareplay/sessionStreams';

const ReportShowToSession = ({ sessionId }: { sessionId: string }) => {
  const show = useCurrentShow();
  const profile = useCurrentUserProfile();
  const joinedAt = useJoinedAt(sessionId);
  // Report again after each join: joining overwrites the member's entry, and with it the reported show.
  useEffect(() => {
    if (profile && joinedAt) sharePlayViewed(show, profile, sessionId).catch(onErrorIgnore);
  }, [show, profile, sessionId, joinedAt]);
  return null;
};

export default ReportShowToSession;
