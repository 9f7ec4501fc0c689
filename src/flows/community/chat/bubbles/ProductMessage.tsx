import { memo } from 'react';
import { Text } from 'react-native';
import type { ChatMessageType } from '@/domain/chat/ChatMessage';
import { useChatContext } from '@/flows/community/chat/room/ChatContext';
import { useSynthesizedListingPriceInfo } from '@/services/listings/useSynthesizedListingPriceInfo';
import type { BubbleProps } from './bubbleShapes';
import { GoodsCard } from './GoodsCard';
import { PriceInfoView } from './PriceInfoView';
import { useCommonStyles } from './useCommonStyles';

export const ProductMessage = memo(
  ({ message: { content, from }, mode }: BubbleProps<ChatMessageType.Product>) => {
    const styles = useCommonStyles();
    const { currentUser, targetUser } = useChatContext();
    const { displayText } = useSynthesizedListingPriceInfo(
      { ...content, variants: content.variants ?? undefined },
      { displayValueAs: 'range', prefer: 'variant' },
    );
    const sharer = from.name || (from.userId === currentUser.userId ? currentUser : targetUser).name;
    return (
      <GoodsCard
        mode={mode}
        imageUrl={content.imageUrl}
        inset={4}
        sender={<Text style={styles.productSenderStyle}>{`By ${sharer}`}</Text>}
      >
        <Text numberOfLines={3} style={styles.productNameStyle}>
          {content.name}
        </Text>
        <PriceInfoView price={displayText.originalPrice} discountPrice={displayText.price} />
      </GoodsCard>
    );
  },
);
