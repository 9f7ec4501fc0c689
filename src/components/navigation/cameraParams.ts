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
  /** Where it still is. What the camera has just taken exists nowhere else. */
  isFromLibrary?: boolean;
}

export interface CameraRouteParams {
  type?: AssetType;
  title?: string;
  titleStyle?: StackNavigationOptions['headerTitleStyle'];
  animation?: 'push';
  skipConfirmation?: boolean;
  /** Something taken before this page would be lost with it: whoever leaves without a result is asked first. */
  hasUnsaved?: boolean;
  /** Called once the camera has closed. Its failure is alerted. */
  onSelected?: (uri: string, media: CapturedMedia) => unknown;
  /** Of the camera, and then of what it took. */
  onPageViewed?: (events: AnalyticEvents, phase: 'camera' | 'preview') => void;
}

export type PreviewNavigation = StackNavigationProp<ParamListBase>;

/** Each control shows only with its callback, which also decides where to go: the page never closes itself. */
export interface MediaPreviewParams {
  type: AssetType;
  url: string;
  resizeMode?: 'cover' | 'contain';
  onRetake?: (navigation: PreviewNavigation) => void;
  /** Takes the place of the round button. */
  retakeButtonText?: string;
  onConfirm?: (url: string, navigation: PreviewNavigation) => void;
  onClose?: () => void;
  onPageViewed?: (events: AnalyticEvents) => void;
}
