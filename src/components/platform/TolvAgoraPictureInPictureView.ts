import { requireNativeView } from 'expo';
import type { Ref } from 'react';
import type { ViewProps } from 'react-native';

export interface PictureInPictureHandle {
  startPictureInPicture(): void;
}
interface PictureInPictureViewProps extends ViewProps {
  ref?: Ref<PictureInPictureHandle>;
  /** Whose live video it shows. */
  uid: number;
}

/** The app's own view on iPhones: its picture can go on in a small window over other apps. */
export default requireNativeView<PictureInPictureViewProps>('TolvAgoraPictureInPictureView');
