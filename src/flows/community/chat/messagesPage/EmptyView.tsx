import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** Shown in the list if the user has no conversations yet. */
export const EmptyView = () => {
  const { rpx } = useResponsiveContext();
  return (
    <View
      style={{ flex: 1, justifyContent: 'center', gap: rpx(12), padding: rpx(16), paddingBottom: rpx(80) }}
    >
      <Typography.Text bold align="center" numberOfLines={1} adjustsFontSizeToFit size={rpx(14)}>
        Welcome to Zezozoredaz Community !
      </Typography.Text>
      <Typography.Text medium align="center" size={rpx(12)}>
        Users now can connect with sellers for a better customer service.
      </Typography.Text>
      <Typography.Text medium align="center" size={rpx(12)} color={Colors.Gray11}>
        {'Tips: connect with a seller by searching\nor clicking chat icon at order detail page'}
      </Typography.Text>
    </View>
  );
};
