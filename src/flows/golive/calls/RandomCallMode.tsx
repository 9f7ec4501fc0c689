import { useEffect, useState } from 'react';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import type { Profile } from '@/domain/profile/Profile';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { CallingView } from './CallingView';
import { useCallAndGetStatus } from './useCallAndGetStatus';
import { useEndCall } from './useEndCall';

const RINGS_FOR = 8000;

/** Calls the users one after the other, until one of them answers. */
export const RandomCallMode = ({ users }: { users: Profile[] }) => {
  const [tried, setTried] = useState(0);
  const [isEnding, setEnding] = useState(false);
  const isExhausted = tried >= users.length;
  const candidate = (users[tried] ?? users.at(-1)) as Profile;
  // A viewer who can't be called is skipped, like one who doesn't answer.
  const { answered, rejected } = useCallAndGetStatus(candidate, onErrorIgnore);
  const endCall = useEndCall();

  // A call that the host ends looks like one that the viewer has declined, but the next viewer must not be called.
  const isOver = isExhausted || answered || isEnding;
  useEffect(() => {
    if (isOver) return;
    const timer = setTimeout(() => setTried(tried + 1), rejected ? 0 : RINGS_FOR);
    return () => clearTimeout(timer);
  }, [tried, rejected, isOver]);

  const hangUp = () => {
    setEnding(true);
    return endCall();
  };
  return (
    <CallingView user={candidate} outcome={isExhausted ? 'No one is available to pickup' : undefined}>
      {!isExhausted && <Button title="Skip" disabled={isOver} onPress={() => setTried(tried + 1)} />}
      <AsyncButton title="End Call" backgroundColor={Colors.Red} onPress={hangUp} />
    </CallingView>
  );
};
