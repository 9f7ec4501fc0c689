import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { TosAndPrivacyPolicy } from '@/flows/onboarding/auth/TosAndPrivacyPolicy';
import { StepPage } from '@/flows/onboarding/StepPage';
import { withSkipButton } from '@/flows/onboarding/stepHeader';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { BorderButton } from './BorderButton';
import { useAvatarUpload } from './useAvatarUpload';

const EditUserPhoto = ({ onComplete }: StepParams) => {
  const { rpx } = useResponsiveContext();
  const profile = useCurrentUserProfile();
  const { upload, takePhoto } = useAvatarUpload();
  usePageViewTracking((events) => events.oldVersionAddProfilePhotoPageViewed());
  return (
    <StepPage
      footer={
        <View style={{ gap: rpx(10) }}>
          <TosAndPrivacyPolicy />
          <Button title="Next" onPress={onComplete} />
        </View>
      }
    >
      <View style={styles.column}>
        <Avatar
          avatar={profile?.avatar}
          size={rpx(100)}
          style={[styles.picture, { borderWidth: rpx(3) }]}
          fallback={
            profile && (
              <DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(28), lineHeight: rpx(36) }} />
            )
          }
        />
        <Typography.H3 role="heading" align="center" mt={rpx(20)}>
          Upload an image
        </Typography.H3>
        <Typography.Text
          medium
          align="center"
          size={rpx(12)}
          lineHeight={rpx(18)}
          color="#9b9b9b"
          mt={rpx(8)}
          mb={rpx(24)}
        >
          Zezozoredaz fosters an authentic community. Upload or take a photo and say hi.
        </Typography.Text>
        <View style={styles.row}>
          <BorderButton title="Upload" loading={upload.loading} onPress={upload.onPromise} />
          <BorderButton title="Take a photo" loading={takePhoto.loading} onPress={takePhoto.onPromise} />
        </View>
      </View>
    </StepPage>
  );
};

const reportSkip = async () => {
  const linkId = await getSavedShareLinkId();
  AnalyticEvents.default.onboardingSignupAvatarPhotoSubmitted({ linkId, type: 'skipped' });
};

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  row: { flexDirection: 'row' },
  picture: { borderColor: 'black', backgroundColor: 'black' },
});

export default wrapNavigatorScreen(EditUserPhoto, withSkipButton(reportSkip));
