import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** The seller's note for a buyer who picks up the order. */
export const PickupNoteView = ({ note }: { note: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ padding: rpx(10), borderRadius: rpx(8), backgroundColor: Colors.ThroughOrange }}>
      <Typography.Paragraph medium size={rpx(12)} color={Colors.Orange}>
        {note}
      </Typography.Paragraph>
    </View>
  );
};
