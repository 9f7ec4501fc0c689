import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import type { AssetType } from '@/services/uploads/uploadFile';

/** A recorded video has no size, and a still of a broadcast has the size 0 by 0. */
export interface CapturedMedia {
  type: AssetType;
  uri: string;
  width?: number;
  height?: number;
  /** Whether the file is in the user's library. What the camera has just taken exists nowhere else. */
  isFromLibrary?: boolean;
}

export interface CameraRouteParams {
  type?: AssetType;
  title?: string;
  titleStyle?: StackNavigationOptions['headerTitleStyle'];
  animation?: 'push';
  skipConfirmation?: boolean;
  /** True if leaving without a result would lose something that was taken before: the user is then asked first. */
  hasUnsaved?: boolean;
  /** Called after the camera has closed. If it fails, an alert shows the error. */
  onSelected?: (uri: string, media: CapturedMedia) => unknown;
  /** Called when the camera is shown, and again when the preview is. */
  onPageViewed?: (events: AnalyticEvents, phase: 'camera' | 'preview') => void;
}

export type PreviewNavigation = StackNavigationProp<ParamListBase>;

/** A control is shown only if its callback is given. The callbacks also have to close the page. */
export interface MediaPreviewParams {
  type: AssetType;
  url: string;
  resizeMode?: 'cover' | 'contain';
  onRetake?: (navigation: PreviewNavigation) => void;
  /** If set, a button with this text replaces the round one. */
  retakeButtonText?: string;
  onConfirm?: (url: string, navigation: PreviewNavigation) => void;
  onClose?: () => void;
  onPageViewed?: (events: AnalyticEvents) => void;
}
