import type { StackNavigationOptions } from '@react-navigation/stack';
import { View } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { flowScreenOptions } from '@/components/navigation/flowScreenOptions';

const HEIGHT = 44;

/** How the pages of the onboarding's cards stand: white, with only a way back and a way past them on top. */
export const useStepHeader = (): StackNavigationOptions => {
  const { rpx } = useResponsiveContext();
  return flowScreenOptions({
    headerTransparent: true,
    headerTitle: ' ',
    headerBackButtonDisplayMode: 'minimal',
    headerBackImage: () => <HeaderBackIcon size={rpx(HEIGHT)} />,
    headerStatusBarHeight: 0,
    headerStyle: { height: rpx(HEIGHT) },
  });
};

/** The room that the header takes from a page that begins under it. */
export const useStepHeaderHeight = () => useResponsiveContext().rpx(HEIGHT);

export const withoutBackButton: StackNavigationOptions = { headerLeft: () => null };

interface SkippableParams {
  onComplete?: () => void;
}
/** "Skip" finishes the step as its button does; `onSkipped` reports it. */
export const withSkipButton =
  (onSkipped?: () => void, options?: StackNavigationOptions) =>
  ({ route }: { route: { params?: Partial<SkippableParams> } }): StackNavigationOptions => ({
    ...options,
    headerRight: () => (
      <View>
        <HeaderButton
          title="Skip"
          onPress={() => {
            route.params?.onComplete?.();
            onSkipped?.();
          }}
        />
        <SecondPressGuard duration={500} />
      </View>
    ),
  });
