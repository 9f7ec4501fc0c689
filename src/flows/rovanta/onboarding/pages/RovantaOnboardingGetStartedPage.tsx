/*
 * Shows the first step of the setup, a picture above a welcome text. The page holds no state and
 * starts nothing by itself: its button comes from the page container and leads to the
 * prerequisites.
 */
import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { GetStartedPicture } from '@/flows/rovanta/onboarding/components/GetStartedPicture';
import { PageTexts } from '@/flows/rovanta/onboarding/components/PageTexts';
import { RovantaOnboardingPageContainer } from '@/flows/rovanta/onboarding/frame/RovantaOnboardingPageContainer';

const GetStarted = () => {
  const { rpx } = useResponsiveContext();
  // The picture fills the space that the texts leave.
  const block = { flexGrow: 1, minHeight: rpx(160), maxHeight: rpx(390), margin: -rpx(20), marginBottom: 0 };
  // The block's negative margin of 20 cancels the container's padding at the top and sides, so the
  // coloured area reaches past it. Its bottom margin stays 0, which keeps the texts from sliding
  // over the picture.
  return (
    <RovantaOnboardingPageContainer step="getStarted">
      <View style={[block, { backgroundColor: Colors.LightPurple }]}>
        <View style={{ position: 'absolute', inset: rpx(10) }}>
          <GetStartedPicture />
        </View>
      </View>
      <PageTexts
        title="Welcome To Rovanta"
        message="Rovanta enables you to automate comments and direct messages (DM) for your Instagram posts, enabling you to use your organic posts and reels to drive conversion traffic to your Zezozoredaz storefront, products and Kesclips."
      />
    </RovantaOnboardingPageContainer>
  );
};

export const RovantaOnboardingGetStartedPage = wrapNavigatorScreen(GetStarted);
