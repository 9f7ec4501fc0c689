import type { StackNavigationOptions } from '@react-navigation/stack';
import { View } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { flowScreenOptions } from '@/components/navigation/flowScreenOptions';

const HEIGHT = 44;

/** Options for the screens of the onboarding's cards: white, with only a back button on top. */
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

/** Height of the header, which overlaps the top of the page. */
export const useStepHeaderHeight = () => useResponsiveContext().rpx(HEIGHT);

export const withoutBackButton: StackNavigationOptions = { headerLeft: () => null };

interface SkippableParams {
  onComplete?: () => void;
}
/** Adds a "Skip" button, which completes the step like the page's own button. `onSkipped` is for analytics. */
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
