import { TouchableOpacity, View } from 'react-native';
import { useAdaptiveContainerWidth } from '@/components/layout/useAdaptiveContainerWidth';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { SellerApplicationPageContainer } from '@/flows/seller-application/frame/SellerApplicationPageContainer';
import { GetStartedPicture } from './GetStartedPicture';
import { useStartSellerApplication } from './useStartSellerApplication';

const GetStarted = () => {
  const { rpx } = useResponsiveContext();
  const width = useAdaptiveContainerWidth();
  const onStart = useStartSellerApplication();
  return (
    <SellerApplicationPageContainer
      step="getStarted"
      style={{ backgroundColor: '#cf0' }}
      paddingVertical={rpx(24)}
      paddingHorizontal={0}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      <View style={{ paddingHorizontal: rpx(20) }}>
        <Typography.Text
          family="sequel100Black75"
          align="center"
          numberOfLines={2}
          adjustsFontSizeToFit
          size={rpx(24)}
          lineHeight={rpx(36)}
          color="#000"
        >
          Ready to <Typography.Text color="#63f">Cash In</Typography.Text>
          {'\n'}on Your Followers?
        </Typography.Text>
        <Typography.Text
          semiBold
          align="center"
          size={rpx(13)}
          lineHeight={rpx(21)}
          color="#000"
          mt={rpx(14)}
        >
          Selling on Zezozoredaz is super easy. Complete your profile, connect your Instagram and turn on
          comment automation, add products from our dropship catalog, and start selling directly to your
          followers!
        </Typography.Text>
      </View>
      {/* Takes only the remaining height, so that the button is visible in a low window. */}
      <View style={{ flexGrow: 1, flexBasis: 0, maxHeight: Math.min(width, rpx(414)) }}>
        <GetStartedPicture />
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={onStart}
        style={{
          height: rpx(50),
          marginHorizontal: rpx(20),
          marginTop: rpx(20),
          borderRadius: rpx(25),
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: '#000',
        }}
      >
        <Typography.Text bold size={rpx(16)} color="#fff">
          Get Started
        </Typography.Text>
      </TouchableOpacity>
    </SellerApplicationPageContainer>
  );
};

export const SellerApplicationGetStartedPage = wrapNavigatorScreen(GetStarted, { headerShown: false });
