import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentType, useRef } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { ReportReason } from '@/appComponents/reports/kReportReasons';
import { ReportReasonItems } from '@/appComponents/reports/ReportReasonItems';
import type { IconProps } from '@/components/icons/useSvgProps';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { AppMenu } from '@/components/menus/AppMenu';
import { HoldItem, type HoldItemHandle } from '@/components/menus/HoldItem';
import type { PosStrategy } from '@/components/menus/placement';
import {
  CallIcon,
  MentionIcon,
  ProfileIcon,
  ReportIcon,
  SendBadgeIcon,
  SendGiftIcon,
} from '@/flows/showcase/commentMenu/icons';
import type { MenuAction } from '@/flows/showcase/commentMenu/menuActionsFor';

export type ActionPress =
  { type: Exclude<MenuAction, 'report'> } | { type: 'report'; params: { reason: ReportReason } };

const faces: Record<MenuAction, { label: string; Icon: ComponentType<IconProps> }> = {
  report: { label: 'Report', Icon: ReportIcon },
  viewProfile: { label: 'View Profile', Icon: ProfileIcon },
  mention: { label: 'Mention', Icon: MentionIcon },
  call: { label: 'Call', Icon: CallIcon },
  sendItem: { label: 'Send Item', Icon: SendGiftIcon },
  sendGift: { label: 'Send Gift', Icon: SendGiftIcon },
  sendBadge: { label: 'Badge', Icon: SendBadgeIcon },
};

/** Places the menu above the button, so that the button stays visible. */
const reportItemPositionStrategy: PosStrategy = ({ left, top }, { height }) => ({
  left: left + 10,
  bottom: height - top - 24,
});

interface ActionButtonContentProps {
  text: string;
  Icon: ComponentType<IconProps>;
  onPress: () => void;
}

const ActionButtonContent = ({ text, Icon, onPress }: ActionButtonContentProps) => {
  const { rpx } = useResponsiveContext();
  const ring = { width: rpx(50), height: rpx(50), borderRadius: rpx(25) };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={text}
      onPress={onPress}
      style={[styles.button, { width: rpx(67), height: rpx(130) }]}
    >
      <LinearGradient
        colors={['rgba(255, 255, 255, 0.35)', 'rgba(0, 0, 0, 0.15)']}
        style={[ring, styles.ring]}
      >
        <View style={[styles.disc, { borderRadius: rpx(25) }]}>
          <Icon size={rpx(24)} />
        </View>
      </LinearGradient>
      <Typography.Text semiBold align="center" color="#fff" size={rpx(10)} lineHeight={rpx(15)} mt={rpx(6)}>
        {text}
      </Typography.Text>
    </TouchableOpacity>
  );
};

interface ReportButtonProps extends Omit<ActionButtonContentProps, 'onPress'> {
  onReport: (reason: ReportReason) => void;
}

const ReportButton = ({ onReport, ...face }: ReportButtonProps) => {
  const menu = useRef<HoldItemHandle>(null);
  return (
    <HoldItem
      ref={menu}
      posStrategy={reportItemPositionStrategy}
      component={({ close }) => (
        <AppMenu>
          {ReportReasonItems.map(({ value, text }, place) => (
            <AppMenu.Item
              key={value}
              title={text}
              isFirst={!place}
              onPress={() => close(() => onReport(value))}
            />
          ))}
        </AppMenu>
      )}
    >
      <ActionButtonContent {...face} onPress={() => menu.current?.present()} />
    </HoldItem>
  );
};

interface ActionButtonStripeProps {
  actions: MenuAction[];
  /** True if the viewer wrote the comment. */
  isChatOwner: boolean;
  onActionPress: (action: ActionPress) => void;
  style?: StyleProp<ViewStyle>;
}

export const ActionButtonStripe = (props: ActionButtonStripeProps) => {
  const { actions, isChatOwner, onActionPress, style } = props;
  return (
    <View pointerEvents="box-none" style={[styles.stripe, style]}>
      {actions.map((type) => {
        const { label, Icon } = faces[type];
        if (type === 'report')
          return (
            <ReportButton
              key={type}
              text={label}
              Icon={Icon}
              onReport={(reason) => onActionPress({ type, params: { reason } })}
            />
          );
        const text = type === 'viewProfile' && isChatOwner ? 'View Your Profile' : label;
        return (
          <ActionButtonContent key={type} text={text} Icon={Icon} onPress={() => onActionPress({ type })} />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  stripe: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
  button: { alignItems: 'center', justifyContent: 'center', marginHorizontal: 1 },
  ring: { padding: 1 },
  disc: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
});
