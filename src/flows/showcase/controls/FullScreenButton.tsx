import { TouchableOpacity } from 'react-native';
import { useOpenShow } from '@/appComponents/commonActions/useOpenShow';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FullScreenIcon } from '@/components/playback/fullScreenIcons';
import type { CurrentShow } from '@/domain/show/CurrentShow';

/** Opens a previewed show on a page of its own. */
export const FullScreenButton = ({ onPress }: { onPress?: (show: CurrentShow) => void }) => {
  const { rpx } = useResponsiveContext();
  const show = useCurrentShow();
  const openShow = useOpenShow();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Full screen"
      onPress={() => (onPress ?? openShow)(show)}
    >
      <FullScreenIcon size={rpx(50)} />
    </TouchableOpacity>
  );
};
