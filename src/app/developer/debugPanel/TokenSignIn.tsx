import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { FontFamily } from '@/components/look/FontFamily';
import { useDebugSignIn } from './useDebugSignIn';

/** Signs in with a custom token from the backend. If the link's token is "custom", the tester enters the real one. */
export const TokenSignIn = ({ token = '' }: { token?: string }) => {
  const [text, setText] = useState(token === 'custom' ? '' : token);
  const { loading, onPromise } = useDebugSignIn((auth) => auth.signInWithCustomToken(text));
  return (
    <>
      <Input
        multiline
        numberOfLines={15}
        placeholder="Custom token string"
        autoCapitalize="none"
        autoCorrect={false}
        value={text}
        onChangeText={setText}
        inputStyle={styles.token}
      />
      <Button title="Sign in with custom token" disabled={!text} loading={loading} onPress={onPromise} />
    </>
  );
};

const styles = StyleSheet.create({ token: { minHeight: 200, fontFamily: FontFamily.Light } });
