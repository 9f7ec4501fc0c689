import { useLogoutWithSafeNavigation } from '@/appComponents/session/useLogoutWithSafeNavigation';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { Colors } from '@/components/look/Colors';

export const LogoutButton = () => (
  <AsyncButton
    title="Logout"
    backgroundColor={Colors.Purple}
    whiteText
    onPress={useLogoutWithSafeNavigation()}
  />
);
