import { type ComponentType, type ReactNode, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PageLoading } from '@/components/navigation/PageLoading';
import { useNavBack } from '@/components/navigation/useNavBack';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/** Asks signed-out visitors to sign in: anybody can open a page that has a URL. */
export const SignedInOnly = ({ children }: { children: (uid: string) => ReactNode }) => {
  const { rpx } = useResponsiveContext();
  const uid = useCurrentUserId();
  const presentLogin = usePresentLogin();
  if (uid)
    return (
      <Suspense key={uid} fallback={<PageLoading />}>
        {children(uid)}
      </Suspense>
    );
  return (
    <View style={[styles.request, { maxWidth: rpx(414), gap: rpx(16), padding: rpx(32) }]}>
      <Typography.Text align="center" color={Colors.Gray7}>
        Please sign in first.
      </Typography.Text>
      <Button title="Log in" onPress={() => presentLogin().catch(onErrorIgnore)} />
    </View>
  );
};

/** Waits for this user's records: just after a change of user, the hooks still return the previous user's. */
const WithOwnRecords = ({ uid, children }: { uid: string; children: ReactNode }) => {
  const records = [useCurrentUserProfile(), useCurrentUserPrivateProfile()];
  return records.every((record) => record?.id === uid) ? children : <PageLoading />;
};

/**
 * Wraps a page in `SignedInOnly`. The page opens anew for another user, who must not see or save the previous user's
 * entries.
 */
export const forSignedInUser =
  <Params extends object>(Page: ComponentType<Params>) =>
  (params: Params) => (
    <SignedInOnly>
      {(uid) => (
        <WithOwnRecords uid={uid}>
          <Page {...params} />
        </WithOwnRecords>
      )}
    </SignedInOnly>
  );

/** Closes a page when its user has gone: the next one must not see or save what it contains. */
export const forOneUser =
  <Params extends object>(Page: ComponentType<Params>) =>
  (params: Params) => {
    const uid = useCurrentUserId();
    const [owner] = useState(uid);
    const close = useNavBack();
    const hasGone = !!owner && uid !== owner;
    useEffect(() => {
      if (hasGone) close();
    }, [hasGone, close]);
    return hasGone ? null : <Page {...params} />;
  };

const styles = StyleSheet.create({
  request: { flex: 1, width: '100%', alignSelf: 'center', justifyContent: 'center' },
});
