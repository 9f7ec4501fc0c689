import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { SwitchControl } from '@/components/switches/SwitchControl';
import { kSecondarySwitchTheme } from '@/components/switches/switchThemes';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { useChatSettingItems } from '@/services/chat/settings/useChatSettingItems';
import { useChatSettings } from '@/services/chat/settings/useChatSettings';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { SheetPageContent } from './SheetPageContent';

const ChatSettingsSection = ({ title, children }: PropsWithChildren<{ title: string }>) => {
  const { rpx } = useResponsiveContext();
  return (
    <View>
      <Typography.Text bold size={rpx(10)} color={Colors.Gray5} ml={rpx(8)} mb={rpx(6)}>
        {title}
      </Typography.Text>
      <View style={[styles.box, { borderRadius: rpx(10) }]}>
        {Children.map(children, (cell, place) => (
          <View style={[{ paddingVertical: rpx(6), paddingHorizontal: rpx(10) }, place > 0 && styles.ruled]}>
            {cell}
          </View>
        ))}
      </View>
    </View>
  );
};

interface ChatSettingsCellProps {
  title: string;
  subTitle: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

const ChatSettingsCell = ({ title, subTitle, value, onChange }: ChatSettingsCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View role="group" aria-label={title} style={[styles.row, { gap: rpx(10) }]}>
      <View style={styles.texts}>
        <Typography.Text semiBold color="rgb(243, 243, 244)">
          {title}
        </Typography.Text>
        <Typography.Label semiBold color="rgba(243, 243, 244, 0.5)" mt={rpx(4)}>
          {subTitle}
        </Typography.Label>
      </View>
      <SwitchControl
        aria-label={title}
        on={value}
        onChange={onChange}
        theme={kSecondarySwitchTheme}
        size={{ thumb: rpx(28), margin: Math.min(1, rpx(2)), borderRadius: rpx(12) }}
        borderless
      />
    </View>
  );
};

const ChatSettingsPageContent = () => {
  const { rpx } = useResponsiveContext();
  const profile = useCurrentUserProfile();
  const sections = useChatSettingItems(!!profile && isSellerProfile(profile));
  const { settings, updateSettingsPropertyFactory } = useChatSettings();
  return (
    <SheetPageContent title="Notifications">
      <PanelScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: rpx(15), gap: rpx(15) }}
      >
        {sections.map(({ name, items }) => (
          <ChatSettingsSection key={name} title={name}>
            {items.map(({ property, defaultValue, title, subTitle }) => (
              <ChatSettingsCell
                key={property}
                title={title}
                subTitle={subTitle}
                value={settings?.[property] ?? defaultValue}
                onChange={updateSettingsPropertyFactory(property)}
              />
            ))}
          </ChatSettingsSection>
        ))}
      </PanelScrollView>
    </SheetPageContent>
  );
};
export default ChatSettingsPageContent;

const faint = 'rgba(191, 191, 191, 0.15)';
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: faint },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: faint },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
