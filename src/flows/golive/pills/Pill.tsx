import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ClearIcon } from '@/components/icons/ClearIcon';
import { avatarThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Shadow1Style } from '@/components/look/Shadow1Style';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';

interface PillProps {
  title: string;
  image?: string;
  isSelected: boolean;
  isDisabled?: boolean;
  onPress?: () => void;
  onClear?: () => void;
}

export const Pill = ({ title, image, isSelected, isDisabled = false, onPress, onClear }: PillProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const picture = { width: rpx(28), height: rpx(28), borderRadius: rpx(14), marginRight: rpx(10) };
  return (
    <View
      style={[
        styles.pill,
        {
          height: rpx(44),
          borderRadius: rpx(22),
          marginRight: rpx(5),
          marginBottom: rpx(10),
          opacity: isDisabled ? 0.6 : 1,
        },
        isSelected && { backgroundColor: '#F2F5FD', borderColor: primaryDarkColor },
      ]}
    >
      <TouchableOpacity
        accessibilityRole={onPress && 'checkbox'}
        aria-checked={onPress && isSelected}
        disabled={isDisabled || !onPress}
        onPress={onPress}
        style={[styles.row, { paddingLeft: rpx(10), paddingRight: onClear ? 0 : rpx(10) }]}
      >
        {image && <KesImage uri={image} resizeTo={avatarThumbnail} style={[styles.picture, picture]} />}
        <Typography.Text semiBold numberOfLines={1} style={{ maxWidth: rpx(250) }}>
          {title}
        </Typography.Text>
      </TouchableOpacity>
      {onClear && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={`Remove ${title}`}
          onPress={onClear}
          style={[styles.row, { paddingHorizontal: rpx(10) }]}
        >
          <ClearIcon width={rpx(18)} height={rpx(18)} fill={Colors.Gray7} />
        </TouchableOpacity>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    ...Shadow1Style,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: 'white',
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { backgroundColor: Colors.Gray5 },
});
