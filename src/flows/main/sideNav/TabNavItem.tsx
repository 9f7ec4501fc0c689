import type { ViewStyle } from 'react-native';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { tabItemTraitFactory } from '@/flows/main/bottomTabs/tabItemTraitFactory';
import { iconOnlyScale } from './iconOnlyScale';
import { NavItem } from './NavItem';

interface TabNavItemProps {
  /** The tab's route name. */
  type: string;
  index: number;
  focused: boolean;
  iconOnly: boolean;
  onPress: (index: number, type: string) => void;
}

export const TabNavItem = ({ type, index, focused, iconOnly, onPress }: TabNavItemProps) => {
  const { rpx } = useAppLayoutContext();
  const trait = tabItemTraitFactory[type];
  if (!trait) return null;
  const Icon = trait.getIconComponent();
  const badgeStyle: ViewStyle = iconOnly
    ? { position: 'absolute', right: 0, top: rpx(6) }
    : { marginLeft: rpx(5) };
  return (
    <NavItem
      role="tab"
      text={trait.getTitle(focused) ?? ''}
      icon={(look) => <Icon {...look} scale={iconOnlyScale(iconOnly)} />}
      active={focused}
      iconOnly={iconOnly}
      badge={trait.renderBadge?.({ style: badgeStyle })}
      onPress={() => onPress(index, type)}
    />
  );
};
