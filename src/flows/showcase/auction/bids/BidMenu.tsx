import type { ReactNode } from 'react';
import { Colors } from '@/components/look/Colors';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';
import { stickToTopLeftPosStrategy } from '@/components/menus/stickToTopLeftPosStrategy';

interface BidMenuProps {
  onBlockUser: () => void;
  onRemoveBid: () => void;
  children: ReactNode;
}

/** What a host can do about a bid. */
export const BidMenu = ({ onBlockUser, onRemoveBid, children }: BidMenuProps) => (
  <AppHoldItem
    presentOnPress
    posStrategy={stickToTopLeftPosStrategy}
    component={({ close }) => (
      <AppMenu style={{ width: 134 }}>
        <AppMenu.Item
          isFirst
          title="Block User"
          textStyle={{ color: Colors.Red }}
          onPress={() => close(onBlockUser)}
        />
        <AppMenu.Item title="Remove Bid" onPress={() => close(onRemoveBid)} />
      </AppMenu>
    )}
  >
    {children}
  </AppHoldItem>
);
