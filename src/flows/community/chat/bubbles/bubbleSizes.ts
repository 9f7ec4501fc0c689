import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { MediaSize } from '@/domain/chat/ChatMessage';
import { useChatMessageContextMenuContext } from '@/flows/community/chat/menu/ChatMessageContextMenuContext';
import { fitMedia } from './bubbleShapes';

/** A bubble's maximum width, as a share of the available width. */
export const GOLDEN_SHARE = 0.618;

export const useMessageListBoundary = () => useChatMessageContextMenuContext().boundary;

/** Maximum width of pictures, videos and cards; 0 until the list has been laid out. */
export const useMessageMaxWidth = () =>
  Math.min(useResponsiveContext().rpx(315), (useMessageListBoundary()?.width ?? 0) * 0.55);

export const useMessageImageSize = (media: MediaSize | undefined) => fitMedia(media, useMessageMaxWidth());

export const useTextMaxWidth = () =>
  Math.max(useResponsiveContext().rpx(240), (useMessageListBoundary()?.width ?? 0) * GOLDEN_SHARE);
