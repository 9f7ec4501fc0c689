import { useRef } from 'react';
import { Keyboard, TouchableOpacity } from 'react-native';
import { useBuyerStatsFromStore } from '@/appComponents/chat/useBuyerStatsFromStore';
import { AddIcon } from '@/components/icons/lineIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { AppMenu } from '@/components/menus/AppMenu';
import { HoldItem, type HoldItemHandle } from '@/components/menus/HoldItem';
import type { HoldItemMenuProps } from '@/components/menus/HoldItemContext';
import { stickToBottomRightPosStrategy } from '@/components/menus/stickToBottomRightPosStrategy';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { useChatContext } from '@/flows/community/chat/room/ChatContext';
import { type ShareEntryType, shareMenuEntries } from './shareMenuEntries';

interface WiredActionMenuButtonProps {
  disabled: boolean;
  /** Called once the menu has closed. */
  onActionPress: (type: ShareEntryType) => void;
}

/** The plus button beside the message field, which opens a menu of things to share. */
export const WiredActionMenuButton = ({ disabled, onActionPress }: WiredActionMenuButtonProps) => {
  const { rpx } = useResponsiveContext();
  const { currentUserId, targetUserId, currentUserProfile, targetUserProfile } = useChatContext();
  const [stats] = useBuyerStatsFromStore(
    currentUserId,
    isSellerProfile(targetUserProfile) ? targetUserId : undefined,
  );
  const entries = shareMenuEntries({
    isSeller: isSellerProfile(currentUserProfile),
    hasBought: Boolean(stats?.orders),
  });
  const holder = useRef<HoldItemHandle>(null);

  const choose = (type: ShareEntryType) => {
    if (Keyboard.isVisible()) Keyboard.dismiss();
    onActionPress(type);
  };
  const renderMenu = ({ close }: HoldItemMenuProps) => (
    <AppMenu>
      {entries.map(([type, title]) => (
        <AppMenu.Item key={type} title={title} onPress={() => close(() => choose(type))} />
      ))}
    </AppMenu>
  );

  return (
    <HoldItem ref={holder} component={renderMenu} posStrategy={stickToBottomRightPosStrategy}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Share something"
        disabled={disabled}
        onPress={() => holder.current?.present()}
      >
        <AddIcon width={rpx(50)} height={rpx(51)} opacity={disabled ? 0.5 : 1} />
      </TouchableOpacity>
    </HoldItem>
  );
};
