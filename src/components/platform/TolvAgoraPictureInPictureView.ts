import { requireNativeView } from 'expo';
import type { Ref } from 'react';
import type { ViewProps } from 'react-native';

export interface PictureInPictureHandle {
  startPictureInPicture(): void;
}
interface PictureInPictureViewProps extends ViewProps {
  ref?: Ref<PictureInPictureHandle>;
  /** The user whose live video is shown, by their id in the video channel. */
  uid: number;
}

/** A native view of the app's own, only for iPhones. Its video can continue in a small window over other apps. */
export default requireNativeView<PictureInPictureViewProps>('TolvAgoraPictureInPictureView');
