import { useEffect } from 'react';
import { useLoading } from '@/components/actions/useLoading';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { cloud } from '@/services/cloud';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const debug = makeDebug('user:slacklogin', isDebugEnabled('admin'));

/**
 * Signs in the user for whom a feedback link was made, then opens the home page. The link's id is as secret as a
 * password.
 */
const SlackLoginPage = ({ uuid }: { uuid?: string }) => {
  const navigation = useAppModalNavigation();
  const { storeService } = useServiceFactory();
  const loading = useLoading();

  const signIn = usePersistFn(async (feedbackId: string) => {
    loading.show();
    try {
      debug('exchanging the feedback id');
      const { customToken } = await storeService.storeApiControllerValidateFeedbackID({
        validateFeedbackIDRequest: { feedbackId },
      });
      debug('got an answer');
      await cloud.auth.signInWithCustomToken(customToken);
      debug.success('signed in');
    } catch (failure) {
      debug.error('the link was refused: %s', errorMessage(failure));
      void showAlert('Oops!', 'The link you clicked is invalid.');
    }
    loading.hide();
  });

  useEffect(() => {
    void Promise.resolve(uuid && signIn(uuid)).then(() => navigation.popTo('home'));
  }, [uuid, signIn, navigation]);
  return null;
};
export default SlackLoginPage;
