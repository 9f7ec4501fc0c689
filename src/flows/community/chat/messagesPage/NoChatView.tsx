import { ScrollView, StyleSheet } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';

/** Shown beside the list until a conversation is chosen. */
export const NoChatView = () => {
  const { rpx } = useResponsiveContext();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Typography.Text
        align="center"
        size={rpx(30)}
        mb={rpx(16)}
        marginHorizontal={rpx(30)}
        style={styles.title}
      >
        Select a user to chat
      </Typography.Text>
      <Typography.Text
        semiBold
        align="center"
        size={rpx(12)}
        opacity={0.5}
        mb={rpx(10)}
        marginHorizontal={rpx(40)}
      >
        Users now can connect with sellers for a better customer service.
      </Typography.Text>
      <Typography.Text medium align="center" size={rpx(12)} color={Colors.Gray11} marginHorizontal={rpx(15)}>
        Tips: connect with a seller by searching or clicking chat icon at order detail page
      </Typography.Text>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  title: { fontFamily: FontFamily.Sequel100Black65 },
});
