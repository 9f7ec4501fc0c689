import type { ChatMessageOf, ChatMessageType, MediaSize } from '@/domain/chat/ChatMessage';

/** "reply" is shown below the "quoted" message that it answers; "quoted-preview" is shown in the composer. */
export type DisplayMode = 'normal' | 'reply' | 'quoted' | 'quoted-preview';

export interface BubbleProps<Type extends ChatMessageType> {
  message: ChatMessageOf<Type>;
  mode: DisplayMode;
}

export const isQuote = (mode: DisplayMode) => mode === 'quoted' || mode === 'quoted-preview';

/** Round corners, but square ones where a reply and its quote touch. */
export const getChatMessageBorderRadiusStyles = (radius: number, mode: DisplayMode) => {
  const top = mode === 'reply' ? 0 : radius;
  const bottom = mode === 'quoted' ? 0 : radius;
  return {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
};

const UNKNOWN_SIDE = 100;

/** Scales a picture or video down to fit into a square with sides of `limit`. Smaller ones keep their size. */
export const fitMedia = (media: MediaSize | undefined, limit: number) => {
  let width = media?.width || UNKNOWN_SIDE;
  let height = media?.height || UNKNOWN_SIDE;
  const ratio = width / height;
  if (width > limit) {
    width = Math.round(limit);
    height = Math.round(width / ratio);
  }
  return height > limit ? { width: Math.round(ratio * limit), height: limit } : { width, height };
};
