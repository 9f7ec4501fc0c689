import type { StyleProp, ViewStyle } from 'react-native';

/** A vector animation in the Lottie format. */
export interface AnimationDocument {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: { id: string; p: string }[];
  layers: object[];
}

export interface AnimationPlayerProps {
  source: AnimationDocument;
  resizeMode?: 'cover' | 'contain' | 'center';
  /** Called at the end, and also if the animation can't be played. */
  onFinish: () => void;
  style?: StyleProp<ViewStyle>;
}
