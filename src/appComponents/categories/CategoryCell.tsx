import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { BorderRing } from '@/components/avatars/BorderRing';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { ChosenCategory } from '@/domain/profile/ChosenCategory';

export const CategoryCell = ({ title, imageUrl }: ChosenCategory) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, { gap: rpx(12) }]}>
      <BorderRing borderColor={Colors.Gray10}>
        <Avatar avatar={imageUrl} size={rpx(40)} />
      </BorderRing>
      <Typography.Text medium numberOfLines={1} style={styles.title}>
        {title}
      </Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
