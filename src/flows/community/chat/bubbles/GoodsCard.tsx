import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { resizeToListingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { chatColors } from '@/flows/community/chat/chatColors';
import { type DisplayMode, getChatMessageBorderRadiusStyles, isQuote } from './bubbleShapes';
import { useMessageMaxWidth } from './bubbleSizes';

interface GoodsCardProps extends PropsWithChildren {
  mode: DisplayMode;
  imageUrl?: string;
  /** Horizontal padding of the text, before scaling with `rpx`. */
  inset: number;
  /** The card's last line; not shown in a quote. */
  sender: ReactNode;
}

/** An order or product message: a card with a picture, or a small row when it is quoted. */
export const GoodsCard = ({ mode, imageUrl, inset, sender, children }: GoodsCardProps) => {
  const { rpx } = useResponsiveContext();
  const width = useMessageMaxWidth();
  const corners = (radius: number) => getChatMessageBorderRadiusStyles(rpx(radius), mode);
  const picture = (size: { width?: number; height: number }) => (
    <KesImage
      uri={imageUrl}
      resizeTo={resizeToListingThumbnail(imageUrl)}
      style={[size, { borderRadius: rpx(4), backgroundColor: Colors.White }]}
    />
  );

  if (isQuote(mode)) {
    const maxWidth = mode === 'quoted' ? rpx(260) : undefined;
    return (
      <View
        style={[styles.panel, styles.row, corners(8), { padding: rpx(10), paddingRight: rpx(40), maxWidth }]}
      >
        {picture({ width: rpx(30), height: rpx(30) })}
        <View style={{ flexShrink: 1, paddingHorizontal: rpx(10) }}>{children}</View>
      </View>
    );
  }
  return (
    <LinearGradient
      colors={['#BFBFBF70', '#0000000E']}
      style={[corners(10), { width, padding: Math.max(1, rpx(1)) }]}
    >
      <View style={[styles.panel, corners(8), { padding: rpx(5) }]}>
        {picture({ height: (width * 5) / 6 })}
        <View style={{ paddingHorizontal: rpx(inset), paddingTop: rpx(5), paddingBottom: rpx(10) }}>
          {children}
          {sender}
        </View>
      </View>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  panel: { backgroundColor: chatColors.bubble },
  row: { flexDirection: 'row' },
});
