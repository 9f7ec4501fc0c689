import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUserProfileUpdater } from '@/appComponents/login/useUserProfileUpdater';
import { useUsernameAvailabilityCheck } from '@/appComponents/username/useUsernameAvailabilityCheck';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { Input } from '@/components/forms/Input';
import { useForm } from '@/components/forms/useForm';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useModalWrapperSize } from '@/components/modals/useModalWrapperSize';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { isUsernameChosen } from '@/domain/profile/isUsernameChosen';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { validateUserName } from '@/domain/validators/validateUserName';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { withoutBackButton } from '@/flows/onboarding/stepHeader';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { Tip, TipItem } from './Tip';

const meaning = 'Your username will now also double as your display name! This means that:';
const consequences = [
  'Your username will now be your unique identifier for interacting.',
  'Your username will be viewable, but your chat display name will remain the same.',
  'Change it at any time by going to your profile settings',
];

const ProfileUserName = ({ onComplete }: StepParams) => {
  const { rpx } = useResponsiveContext();
  const userId = useCurrentUserId() ?? '';
  const profile = useCurrentUserProfile();
  const [presentName] = useState(isUsernameChosen(profile?.username) ? profile?.username : undefined);
  const proposal =
    profile &&
    nicknameWithInitial(profile, { noStoreFrontName: true, noTrailingDot: true }).replace(/\s/g, '');
  const form = useForm<{ username: string }>(
    { username: { defaultValue: presentName ?? proposal ?? '', valid: validateUserName } },
    { resetCustomErrorOnChange: true },
  );
  const { usernameInputProps } = useUsernameAvailabilityCheck(userId, form, profile?.username);
  const { request: updateProfile } = useUserProfileUpdater(userId);
  useModalWrapperSize({ height: rpx(500) });
  useSetIQKeyboardManager(true);
  usePageViewTracking((events) => events.oldVersionEnterUsernamePageViewed());

  const { username } = form.value;
  const save = async () => {
    await updateProfile({ username }, { username: presentName });
    onComplete?.();
  };
  const { username: validity } = form.valid;
  return (
    <PanelScrollViewProvider>
      <Typography.Text role="heading" bold align="center" size={rpx(14)} lineHeight={rpx(44)}>
        Please Confirm Your User Name
      </Typography.Text>
      <PanelScrollView
        style={styles.fill}
        contentContainerStyle={{ paddingHorizontal: rpx(28) }}
        keyboardShouldPersistTaps="handled"
      >
        <View style={[styles.picture, { marginVertical: rpx(15) }]}>
          <Avatar
            avatar={profile?.avatar}
            size={rpx(70)}
            fallback={
              <DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(20), lineHeight: rpx(26) }} />
            }
          />
        </View>
        <Input
          {...usernameInputProps}
          value={username}
          onChangeText={form.update.username}
          errorMsg={validity.type === 'invalid' ? validity.msg : undefined}
          placeholder="User Name (aka your screen name)"
          autoComplete="username"
          autoCapitalize="none"
          keyboardType="ascii-capable"
          editable={!form.loadingState.username}
        />
        <View style={{ marginTop: rpx(20) }}>
          <Tip>{meaning}</Tip>
          {consequences.map((consequence) => (
            <TipItem key={consequence}>{consequence}</TipItem>
          ))}
        </View>
      </PanelScrollView>
      <PanelBottomView style={{ paddingHorizontal: rpx(28), marginBottom: rpx(10) }}>
        <AsyncButton title="Save" disabled={!form.allValid} onPress={save} />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};

export default wrapNavigatorScreen(ProfileUserName, withoutBackButton);

const styles = StyleSheet.create({ fill: { flex: 1 }, picture: { alignItems: 'center' } });
