import { ActivityIndicator, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** In place of a list: a spinner while it loads, then why it is empty. */
export const ListNote = ({ loading, text }: { loading: boolean; text: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ paddingVertical: rpx(32) }}>
      {loading ? (
        <ActivityIndicator color={Colors.Gray3} />
      ) : (
        <Typography.Text align="center" color={Colors.Gray2}>
          {text}
        </Typography.Text>
      )}
    </View>
  );
};
