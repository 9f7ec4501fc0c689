import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { PageContainer } from '@/flows/onboarding/kit/PageContainer';
import { InfoTip } from '@/flows/onboarding/name/InfoTip';
import { ImagePickerButton } from './ImagePickerButton';
import { UserAvatarPreview } from './UserAvatarPreview';

interface UserAvatarPageContentProps {
  avatar?: string;
  /** Whether the picture is being saved. */
  loading: boolean;
  userNameInitials: string;
  isUploadingChosenImage: boolean;
  isUploadingTakenImage: boolean;
  onUploadPhotoPress: () => void;
  onTakePhotoPress: () => void;
  onNext: () => void;
  onSkip: () => void;
  scaled?: Rpx;
}

export const UserAvatarPageContent = ({
  avatar,
  loading,
  userNameInitials,
  isUploadingChosenImage,
  isUploadingTakenImage,
  onUploadPhotoPress,
  onTakePhotoPress,
  onNext,
  onSkip,
  scaled: pageScale,
}: UserAvatarPageContentProps) => {
  const { height } = useWindowDimensions();
  /** In a low window, the picture shrinks, so that the buttons to choose one stay in view. */
  const pictureSize = (scaled: Rpx) => Math.max(scaled(60), Math.min(scaled(180), height - scaled(480)));
  return (
    <PageContainer
      title="Add a photo"
      titleStyle={{ marginTop: 0 }}
      canGoBack={false}
      scaled={pageScale}
      showSkipButton
      onSkipButtonPress={onSkip}
      isNextButtonDisabled={loading || !avatar}
      isNextButtonLoading={loading}
      onNextButtonPress={onNext}
    >
      {(scaled) => (
        <View style={styles.column}>
          <InfoTip msg={'Upload your profile photo\nYou can change it later in settings'} scaled={scaled} />
          <UserAvatarPreview avatar={avatar} size={pictureSize(scaled)} userNameInitials={userNameInitials} />
          <ImagePickerButton
            type="take-photo"
            loading={isUploadingTakenImage}
            onPress={onTakePhotoPress}
            scaled={scaled}
            style={{ marginTop: scaled(30) }}
          />
          <ImagePickerButton
            type="upload"
            loading={isUploadingChosenImage}
            onPress={onUploadPhotoPress}
            scaled={scaled}
            style={{ marginTop: scaled(10) }}
          />
        </View>
      )}
    </PageContainer>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
