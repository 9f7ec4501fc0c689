import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { ImpactFeedbackStyle } from 'expo-haptics';
import { Suspense, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { comesLast } from '@/components/layout/comesLast';
import { useBottomTabsHeight } from '@/components/layout/useBottomTabsHeight';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { TabItemTrait } from '@/components/navigation/bottomTabs/TabItemTrait';
import { SafeHaptics } from '@/components/switches/SafeHaptics';
import { useIsCurrentUserAdminLogin } from '@/services/session/useIsCurrentUserAdminLogin';
import { BottomTabItem } from './BottomTabItem';
import { tabItemTraitFactory } from './tabItemTraitFactory';

type BottomTabsProps = Pick<BottomTabBarProps, 'state' | 'navigation'> & {
  /** Return true to keep the tab from opening. */
  onTabPress?: (name: string, params?: object) => boolean | undefined;
};

interface TabProps {
  trait: TabItemTrait;
  focused: boolean;
  onPress: () => void;
}

const Tab = ({ trait, focused, onPress }: TabProps) => {
  const { rpx } = useResponsiveContext();
  const [iconLayout, setIconLayout] = useState<LayoutRectangle>();
  const [itemLayout, setItemLayout] = useState<LayoutRectangle>();
  return (
    <BottomTabItem
      title={trait.getTitle(focused)}
      Icon={trait.getIconComponent()}
      active={focused}
      onPress={onPress}
      onLayout={({ nativeEvent: { layout } }) => setItemLayout(layout)}
      onIconLayout={({ nativeEvent: { layout } }) => setIconLayout(layout)}
    >
      {trait.render?.(focused, { rpx, iconLayout, itemLayout })}
    </BottomTabItem>
  );
};

const AdminNotice = () => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  if (!useIsCurrentUserAdminLogin()) return null;
  return (
    <View style={[styles.notice, { bottom: bottom > 0 ? bottom - rpx(4) : rpx(4) }]}>
      <Typography.Text medium align="center" color={Colors.Red} size={rpx(8)} opacity={0.75}>
        {"[You're currently logged in as admin on behalf of this user]"}
      </Typography.Text>
    </View>
  );
};

/** The phone's tab bar. */
export const BottomTabs = ({ state, navigation, onTabPress }: BottomTabsProps) => {
  const height = useBottomTabsHeight();
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="tablist" style={[styles.bar, comesLast, { height, paddingBottom: bottom }]}>
      {state.routes.map(({ key, name, params }, index) => {
        const trait = tabItemTraitFactory[name];
        const focused = index === state.index;
        const onPress = () => {
          SafeHaptics.impact(ImpactFeedbackStyle.Light);
          const { defaultPrevented } = navigation.emit({
            type: 'tabPress',
            target: key,
            canPreventDefault: true,
          });
          if (focused || defaultPrevented || onTabPress?.(name, params)) return;
          navigation.dispatch({
            ...CommonActions.navigate(name, params, { merge: true }),
            target: state.key,
          });
        };
        return trait && <Tab key={key} trait={trait} focused={focused} onPress={onPress} />;
      })}
      <Suspense>
        <AdminNotice />
      </Suspense>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'stretch', backgroundColor: '#000' },
  notice: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
