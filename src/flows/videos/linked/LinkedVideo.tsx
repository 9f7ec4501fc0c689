import { useCallback, useEffect } from 'react';
import { ActivityIndicator, Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Center } from '@/components/layout/Center';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { DismissAction } from '@/flows/videos/overlay/actions/DismissAction';
import { AnyVideoClips } from '@/flows/videos/player/AnyVideoClips';
import { AnyVideoClipsProviderUnmemo } from '@/flows/videos/player/AnyVideoClipsProviderUnmemo';
import { useFetch } from '@/services/async/useFetch';

interface LinkedVideoProps {
  /** Identifies the video; a new value loads again. */
  name: string;
  load: () => Promise<AnyVideo>;
  onLoaded?: () => void;
  /** Whether the page is embedded in a shop's own website. Ignored outside of browsers. */
  embedded?: boolean;
  /** Background of the card on wide layouts. */
  backgroundColor?: string;
}

const Failure = ({ message }: { message: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View role="alert">
      <Typography.Text bold align="center" size={rpx(20)} lineHeight={rpx(32)} mb={rpx(10)}>
        Oops!
      </Typography.Text>
      <Typography.Text align="center" size={rpx(12)} lineHeight={rpx(16)} color={Colors.Gray5}>
        {message || 'An error occurred while fetching the data for you. Please try again later. '}
      </Typography.Text>
    </View>
  );
};

/** The close button until the player has loaded with its own. On wide layouts the backdrop closes the card. */
const PhoneDismissAction = () => {
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  if (!useIsMobileLayout()) return null;
  return <DismissAction style={{ position: 'absolute', top: top + rpx(15), right: rpx(15) }} />;
};

/** A player for the single video that a link opens. */
export const LinkedVideo = ({ name, load, onLoaded, embedded, backgroundColor }: LinkedVideoProps) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: `name` identifies what `load` loads
  const [{ status, result, error }, loadAgain] = useFetch(useCallback(load, [name]));
  useOnPageReturn(() => status === 'error' && loadAgain());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each video
  useEffect(() => {
    if (status === 'success') onLoaded?.();
  }, [status]);
  return (
    <FlowFrame userInterfaceStyle="dark" backgroundColor={backgroundColor}>
      <LayoutMeasurer>
        {status === 'success' ? (
          <AnyVideoClipsProviderUnmemo embedded={embedded && Platform.OS === 'web'}>
            <AnyVideoClips videos={[result]} />
          </AnyVideoClipsProviderUnmemo>
        ) : (
          <Center style={{ flex: 1, padding: 15 }}>
            {status === 'error' ? (
              <Failure message={error.message} />
            ) : (
              <ActivityIndicator aria-label="Loading" color={Colors.Lime} />
            )}
            <PhoneDismissAction />
          </Center>
        )}
      </LayoutMeasurer>
    </FlowFrame>
  );
};
