import { StyleSheet, View } from 'react-native';
import SwitchBtn from '@/components/forms/SwitchBtn';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface CellProps {
  title: string;
  subTitle?: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

/** One kind of notification with its switch. */
export const Cell = ({ title, subTitle, value, onChange }: CellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View
      style={[
        styles.row,
        { minHeight: rpx(50), gap: rpx(12), paddingVertical: rpx(8), paddingHorizontal: rpx(16) },
      ]}
    >
      <View style={styles.texts}>
        <Typography.Body size={rpx(13)} color={Colors.Black}>
          {title}
        </Typography.Body>
        {!!subTitle && (
          <Typography.Body size={rpx(11)} lineHeight={rpx(16)} color={Colors.Gray7}>
            {subTitle}
          </Typography.Body>
        )}
      </View>
      <SwitchBtn aria-label={title} value={value} toggleSwitch={onChange} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
