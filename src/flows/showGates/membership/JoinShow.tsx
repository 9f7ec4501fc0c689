import { useOnPromise } from '@/components/actions/useOnPromise';
import { useNavBack } from '@/components/navigation/useNavBack';
import { openWebPage } from '@/components/platform/openWebPage';
import { testId } from '@/domain/basics/testId';
import { patreonPageOf } from '@/services/signIn/openPatreonSignIn';
import { JoinIcon } from './icons';
import type { PatreonParamList } from './PatreonParamList';
import { PatreonStep } from './PatreonStep';

/** For viewers who aren't members yet: opens the host's page at Patreon, and goes back to the login step. */
export const JoinShow = ({ userId }: PatreonParamList['joinShow']) => {
  const navBack = useNavBack();
  const { loading, onPromise } = useOnPromise(async () => {
    await openWebPage(patreonPageOf(userId));
    navBack();
  });
  return (
    <PatreonStep
      icon={<JoinIcon />}
      subtitle="This is a Patreon member only live shopping event on Kestrix. Unlock this by becoming a patron."
      button="Join now"
      loading={loading}
      onPress={onPromise}
      testID={testId('join_now_button')}
    />
  );
};
