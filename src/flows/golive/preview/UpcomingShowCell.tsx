import { format } from 'date-fns/format';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckmarkIcon } from '@/components/icons/CheckmarkIcon';
import { GradientMaskedImage } from '@/components/images/GradientMaskedImage';
import { showCardSize } from '@/components/images/imageSizes';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';

interface UpcomingShowCellProps {
  upcoming: UpcomingShow;
  selected: boolean;
  /** Called with the show, or with undefined when the user deselects it. */
  onPress: (show: UpcomingShow | undefined) => void;
}

export const UpcomingShowCell = memo(({ upcoming, selected, onPress }: UpcomingShowCellProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const corners = { borderRadius: rpx(10) };
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={selected}
      aria-label={upcoming.title}
      onPress={() => onPress(selected ? undefined : upcoming)}
      style={[styles.tile, corners, { width: rpx(124), height: rpx(176) }]}
    >
      <GradientMaskedImage
        imageURI={upcoming.coverImage}
        resizeTo={showCardSize}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.texts, { padding: rpx(8) }]}>
        <Typography.Text semiBold size={rpx(12)} lineHeight={rpx(16)} color="white" numberOfLines={3}>
          {upcoming.title}
        </Typography.Text>
        <Typography.Text align="right" size={rpx(9)} lineHeight={rpx(14)} color="white" mt={rpx(4)}>
          {format(upcoming.startsAt.toDate(), 'MM/dd/yy hh:mm aaa')}
        </Typography.Text>
      </View>
      {selected && (
        <View style={[styles.chosen, corners, { borderColor: primaryDarkColor }]}>
          <CheckmarkIcon width={rpx(32)} height={rpx(32)} fill={Colors.White} />
        </View>
      )}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', backgroundColor: Colors.Gray1 },
  texts: { flex: 1, justifyContent: 'flex-end' },
  chosen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    backgroundColor: 'rgba(121, 76, 245, 0.45)',
  },
});
