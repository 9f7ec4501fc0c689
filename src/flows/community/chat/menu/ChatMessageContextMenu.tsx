import { type PropsWithChildren, useRef, useState } from 'react';
import { type LayoutRectangle, Pressable, StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useOnBack } from '@/components/navigation/useOnBack';
import { MenuContainer } from './MenuContainer';
import { type MenuAlignment, positionMenu } from './menuGeometry';

interface ChatMessageContextMenuProps extends PropsWithChildren {
  alignment: MenuAlignment;
  /** Position and size of the message list within the room. */
  boundCoords?: LayoutRectangle;
  /** Position and size of the pressed message in the window. */
  targetCoords: LayoutRectangle;
  onClose: () => void;
}

/** Covers the room, and shows the menu's entries in a speech bubble that points at the pressed message. */
export const ChatMessageContextMenu = ({
  alignment,
  boundCoords,
  targetCoords,
  onClose,
  children,
}: ChatMessageContextMenuProps) => {
  const { rpx } = useResponsiveContext();
  const strokeWidth = Math.max(1, rpx(1));
  const pointerHeight = rpx(6);
  const overlay = useRef<View>(null);
  /** The room's measured position in the window: it can be beside the conversation list, in a sheet or in a card. */
  const [origin, setOrigin] = useState<{ x: number; y: number }>();
  const [row, setRow] = useState<LayoutRectangle>();

  useOnBack(onClose);

  const entries = (
    <View style={[styles.row, { paddingHorizontal: strokeWidth + rpx(4), paddingVertical: strokeWidth }]}>
      {children}
    </View>
  );
  const placed = () => {
    if (!origin || !row || !boundCoords) return undefined;
    const size = { width: row.width + 2 * strokeWidth, height: row.height + 2 * strokeWidth };
    const target = { ...targetCoords, x: targetCoords.x - origin.x, y: targetCoords.y - origin.y };
    const { placement, ...place } = positionMenu(boundCoords, target, size, pointerHeight, alignment);
    return (
      <MenuContainer
        {...place}
        width={size.width}
        height={size.height + pointerHeight}
        radius={rpx(8)}
        strokeWidth={strokeWidth}
        pointerWidth={rpx(10)}
        pointerHeight={pointerHeight}
        pointerLocation={placement === 'top' ? 'bottom' : 'top'}
        onEscape={onClose}
      >
        {entries}
      </MenuContainer>
    );
  };

  return (
    <View
      ref={overlay}
      style={StyleSheet.absoluteFill}
      onLayout={() => overlay.current?.measureInWindow((x, y) => setOrigin({ x, y }))}
    >
      <Pressable style={styles.backdrop} onPress={onClose} accessible={false} tabIndex={-1} />
      {placed() ?? (
        <View aria-hidden style={styles.unseen} onLayout={({ nativeEvent }) => setRow(nativeEvent.layout)}>
          {entries}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  unseen: { position: 'absolute', top: -9999 },
  row: { flexDirection: 'row' },
});
