import { TouchableOpacity } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** Opens a preview of the profile or store that is being edited. Placed under the button that saves it. */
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
