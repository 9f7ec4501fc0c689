import { memo, Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { ProfileUserType } from '@/domain/enums/users';
import { isSeller } from '@/domain/profile/isSeller';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { UserButton } from './UserButton';

interface WiredUserButtonProps {
  style?: StyleProp<ViewStyle>;
}

const OfCurrentUser = ({ style }: WiredUserButtonProps) => {
  const navigation = useAppModalNavigation();
  const presentLogin = usePresentLogin();
  const current = useCurrentUserProfile();
  const profile = current && current.userType !== ProfileUserType.guest ? current : null;
  const ownPage = profile && isSeller(profile) ? 'storefront' : 'me';
  return (
    <UserButton
      profile={profile}
      onLogin={() => presentLogin().catch(onErrorIgnore)}
      onPress={() => navigation.navigate(ownPage)}
      style={style}
    />
  );
};

/** Leads visitors to the sign-in, and everybody else to their own page. */
export const WiredUserButton = memo((props: WiredUserButtonProps) => (
  <Suspense>
    <OfCurrentUser {...props} />
  </Suspense>
));
