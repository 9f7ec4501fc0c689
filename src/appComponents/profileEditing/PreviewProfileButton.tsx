import { TouchableOpacity } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** Stands under the button that saves a profile or a store. */
export const PreviewProfileButton = ({ onPress }: { onPress?: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      role="button"
      onPress={onPress}
      style={{ alignSelf: 'center', marginTop: rpx(4), padding: rpx(8) }}
    >
      <Typography.ButtonText color={Colors.Gray7}>Preview</Typography.ButtonText>
    </TouchableOpacity>
  );
};
