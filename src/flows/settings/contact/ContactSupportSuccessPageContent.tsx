import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { useSettingsNavigation } from '@/flows/settings/useSettingsNavigation';
import type { ContactSupportParamList } from './ContactSupportParamList';

const ContactSupportSuccessPageContent = ({ type }: ContactSupportParamList['_contactSupportSuccess']) => {
  const { rpx } = useResponsiveContext();
  const { goBack } = useSettingsNavigation();
  return (
    <>
      <PanelScrollView
        style={{ flex: 1 }}
        contentContainerStyle={[styles.center, { gap: rpx(24), padding: rpx(32) }]}
      >
        <Typography.Text semiBold role="heading" size={rpx(20)} lineHeight={rpx(28)}>
          Message Sent
        </Typography.Text>
        <Typography.Text aria-hidden size={rpx(80)} lineHeight={rpx(100)}>
          🚀
        </Typography.Text>
        <Typography.Text align="center" color={Colors.Gray2}>
          {type === 'seller'
            ? 'Issue received. A member of our team will respond to you shortly. Check your email for correspondence.'
            : 'Someone from our team will get back to you shortly.'}
        </Typography.Text>
      </PanelScrollView>
      <PanelBottomView>
        <Button title="Got" onPress={() => goBack()} />
      </PanelBottomView>
    </>
  );
};
export default ContactSupportSuccessPageContent;

const styles = StyleSheet.create({ center: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' } });
