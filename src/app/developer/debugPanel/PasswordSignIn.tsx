import { Button } from '@/components/buttons/Button';
import { useDebugSignIn } from './useDebugSignIn';

/** Signs in with the email and password from the link that opened the panel. */
export const PasswordSignIn = ({ email = '', password = '' }: { email?: string; password?: string }) => {
  const { loading, onPromise } = useDebugSignIn((auth) => auth.signInWithEmailAndPassword(email, password));
  return <Button title={`Sign in as ${email}`} loading={loading} onPress={onPromise} />;
};
