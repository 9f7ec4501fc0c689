import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { TableSection } from '@/components/cells/TableSection';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useNavBack } from '@/components/navigation/useNavBack';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { isNotNull } from '@/domain/basics/isNotNull';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useChatSettingItems } from '@/services/chat/settings/useChatSettingItems';
import { useChatSettings } from '@/services/chat/settings/useChatSettings';
import { isWeb } from '@/services/environment';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { Cell } from './Cell';
import { generalFlagTitles, storeFlagTitles } from './notificationFlagTitles';
import { useNotificationFlags } from './useNotificationFlags';

const SectionTitle = ({ title }: { title: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text bold role="heading" style={{ margin: rpx(16), marginBottom: rpx(6) }}>
      {title}
    </Typography.Text>
  );
};

/** These switches are stored immediately, without "Save". */
const ChatSwitches = ({ isSeller }: { isSeller: boolean }) => {
  const { settings, updateSettingsPropertyFactory } = useChatSettings();
  const items = useChatSettingItems(isSeller).flatMap((section) => section.items);
  return (
    <TableSection>
      {items.map(({ property, title, subTitle, defaultValue }) => (
        <Cell
          key={property}
          title={title}
          subTitle={subTitle}
          value={settings?.[property] ?? defaultValue}
          onChange={updateSettingsPropertyFactory(property)}
        />
      ))}
    </TableSection>
  );
};

const NotificationSettings = ({ uid }: { uid: string }) => {
  const navBack = useNavBack();
  const profile = useCurrentUserProfile();
  const { flags, isLoaded, flip, save } = useNotificationFlags(uid);
  const { loading, onPromise: saveAndLeave } = useOnPromise(async () => {
    if (!isLoaded) return;
    await save();
    navBack();
  });
  const titles = isNotNull(profile?.storeFrontName)
    ? [...generalFlagTitles, ...storeFlagTitles]
    : generalFlagTitles;
  return (
    <>
      <PanelScrollView style={{ flex: 1 }} showsVerticalScrollIndicator={isWeb}>
        <SectionTitle title="General Notification Settings" />
        <TableSection>
          {titles.map(([flag, title]) => (
            <Cell key={flag} title={title} value={flags[flag] !== false} onChange={() => flip(flag)} />
          ))}
        </TableSection>
        <SectionTitle title="Chat Notifications Settings" />
        <ChatSwitches isSeller={!!profile && isSellerProfile(profile)} />
      </PanelScrollView>
      <PanelBottomView>
        <Button title="Save" loading={loading} onPress={saveAndLeave} />
      </PanelBottomView>
    </>
  );
};

const NotificationSettingsPageContent = () => {
  usePageViewTracking((events) => events.userNotificationSettingsPageViewed());
  return <SignedInOnly>{(uid) => <NotificationSettings uid={uid} />}</SignedInOnly>;
};
export default NotificationSettingsPageContent;
