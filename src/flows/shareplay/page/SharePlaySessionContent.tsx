import { Platform, StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { SessionMenu } from './SessionMenu';
import { UserSection } from './UserSection';
import { WatchingSection } from './WatchingSection';
import { WishlistSection } from './WishlistSection';

const FaceTimeNotice = () => (
  <Typography.Label color={Colors.Gray3}>Use FaceTime to add others to this session</Typography.Label>
);

export const SharePlaySessionContent = ({ sessionId }: { sessionId: string }) => {
  const { rpx } = useResponsiveContext();
  const heading = { marginTop: rpx(12), marginBottom: rpx(10) };
  return (
    <PanelScrollView contentContainerStyle={{ padding: rpx(10) }}>
      <View style={styles.row}>
        <Typography.H3>In this Session</Typography.H3>
        <SessionMenu sessionId={sessionId} />
      </View>
      {Platform.OS === 'ios' && <FaceTimeNotice />}
      <UserSection sessionId={sessionId} />
      <Typography.H3 style={heading}>Group Wishlist</Typography.H3>
      <WishlistSection sessionId={sessionId} />
      <Typography.H3 style={heading}>Friends Are Watching</Typography.H3>
      <WatchingSection sessionId={sessionId} />
    </PanelScrollView>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
