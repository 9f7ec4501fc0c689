import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { WiredBuyerProfileHeaderUserInfo } from '@/flows/profiles/header/WiredBuyerProfileHeaderUserInfo';
import { WiredProfileNavHeader } from '@/flows/profiles/page/WiredProfileNavHeader';
import { ProfileAboutPageContent } from './ProfileAboutPageContent';

const PageAboutPageContent = () => {
  const { rpx } = useResponsiveContext();
  const { profile } = useProfileContext();
  return (
    <View style={styles.page}>
      <WiredProfileNavHeader title="About" />
      <WiredBuyerProfileHeaderUserInfo
        profile={profile}
        showFollowInfo={false}
        style={{ paddingHorizontal: rpx(16), paddingTop: rpx(6) }}
      />
      <PanelScrollView>
        <ProfileAboutPageContent />
      </PanelScrollView>
    </View>
  );
};
export default PageAboutPageContent;

const styles = StyleSheet.create({ page: { flex: 1 } });
