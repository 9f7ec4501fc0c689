import { View } from 'react-native';
import { useSetupUserProfileFactory } from '@/appComponents/login/useSetupUserProfileFactory';
import { useUserProfileUpdater } from '@/appComponents/login/useUserProfileUpdater';
import { PreviewProfileButton } from '@/appComponents/profileEditing/PreviewProfileButton';
import { UpdateAvatar } from '@/appComponents/profileEditing/UpdateAvatar';
import { useUsernameAvailabilityCheck } from '@/appComponents/username/useUsernameAvailabilityCheck';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useForm } from '@/components/forms/useForm';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { useDraft } from '@/components/modals/useDraft';
import { useNavBack } from '@/components/navigation/useNavBack';
import { Panel } from '@/components/sheets/Panel';
import type { ProfilePreview } from '@/domain/profile/ProfilePreview';
import { optional } from '@/domain/validators/optional';
import { textValidator } from '@/domain/validators/textValidator';
import { validateEmail } from '@/domain/validators/validateEmail';
import { validateUserName } from '@/domain/validators/validateUserName';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { untilRecordChanged } from '@/services/async/untilEmitted';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { uploadFile } from '@/services/uploads/uploadFile';
import { type ProfileValues, profileValues$ } from './readProfileValues';
import { useCurrentUsersInviteCode } from './useCurrentUsersInviteCode';

interface ProfileFormProps {
  uid: string;
  /** The stored values. An update sends only what differs from them. */
  initial: ProfileValues;
  onPreview?: (preview: ProfilePreview) => void;
}

const validateName = textValidator({ required: true, unicodeBMPOnly: true, trim: true, maxLength: 45 });
const isLocalFile = (uri: string) => uri !== '' && !/^(https?:\/\/|#)/i.test(uri);

const AccountInfo = () => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const inviteCode = useCurrentUsersInviteCode();
  const phoneNumber = useAuthStatus()?.phoneNumber;
  return (
    <Typography.Text selectable color={Colors.Gray3} lineHeight={rpx(25)}>
      {inviteCode && (
        <>
          {'Referral Code '}
          <Typography.Text semiBold color={primaryDarkColor}>
            {inviteCode}
          </Typography.Text>
          {'\n'}
        </>
      )}
      {phoneNumber}
    </Typography.Text>
  );
};

export const ProfileForm = ({ uid, initial, onPreview }: ProfileFormProps) => {
  const { rpx } = useResponsiveContext();
  const navBack = useNavBack();
  const profile = useCurrentUserProfile();
  const form = useForm<ProfileValues>(
    {
      username: { defaultValue: initial.username, valid: validateUserName },
      avatar: { defaultValue: initial.avatar, valid: optional },
      firstName: { defaultValue: initial.firstName, valid: validateName },
      lastName: { defaultValue: initial.lastName, valid: validateName },
      email: { defaultValue: initial.email, valid: validateEmail },
      bio: { defaultValue: initial.bio, valid: optional },
    },
    { resetCustomErrorOnChange: true },
  );
  // Shows errors from the start, so that a missing value explains why "Save" is disabled.
  const field = renderControlFormField(form, true);
  const { usernameInputProps } = useUsernameAvailabilityCheck(uid, form, initial.username);
  const updater = useUserProfileUpdater(uid);
  const setUp = useSetupUserProfileFactory();
  const { avatar, username, firstName, lastName, email, bio } = form.value;

  const save = useOnPromise(async () => {
    const stored = isLocalFile(avatar) ? await uploadFile({ uri: avatar, type: 'photo' }) : avatar;
    // Users who left the sign-up right after the verification code have no profile yet that could be updated.
    if (!initial.username) await setUp(uid, { username, firstName, lastName, email });
    const saved = { ...form.value, avatar: stored };
    await updater.request(saved, initial);
    await untilRecordChanged(profileValues$(uid), initial, saved);
    endDraft();
    navBack();
  });
  const endDraft = useDraft(Object.keys(form.touched).length > 0, save.loading);
  const changeAvatar = (uri: string) => {
    AnalyticEvents.default.userSettingsProfileAvatarChanged();
    form.update.avatar(uri);
  };
  return (
    <Panel
      bar={
        <>
          <Button title="Save" disabled={!form.allValid} loading={save.loading} onPress={save.onPromise} />
          <PreviewProfileButton
            onPress={() => onPreview?.({ type: 'user', avatar, username, firstName, lastName, bio })}
          />
        </>
      }
    >
      <View style={{ gap: rpx(12) }}>
        <UpdateAvatar
          profile={profile}
          avatar={avatar}
          update={changeAvatar}
          disabled={save.loading}
          style={{ marginTop: rpx(4) }}
        />
        <Input
          {...field('username')}
          {...usernameInputProps}
          placeholder="User Name (aka your screen name)"
          autoComplete="username"
          autoCapitalize="none"
          autoCorrect={false}
          editable={!form.loadingState.username && !save.loading}
        />
        <Input
          {...field('firstName')}
          placeholder="First Name"
          autoComplete="given-name"
          editable={!save.loading}
        />
        <Input
          {...field('lastName')}
          placeholder="Last Name"
          autoComplete="family-name"
          editable={!save.loading}
        />
        <Input
          {...field('email')}
          placeholder="Email"
          autoComplete="email"
          keyboardType="email-address"
          editable={!save.loading}
          autoCapitalize="none"
        />
        <Input
          {...field('bio')}
          placeholder="About (Write a little bit about yourself)"
          multiline
          editable={!save.loading}
          inputStyle={{ height: rpx(150) }}
        />
        <AccountInfo />
      </View>
    </Panel>
  );
};
