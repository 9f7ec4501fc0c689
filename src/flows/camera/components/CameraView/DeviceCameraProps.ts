import type { Ref } from 'react';
import type { AssetType } from '@/services/uploads/uploadFile';

export interface DeviceCameraHandle {
  takePhoto(): Promise<{ uri: string; width: number; height: number } | undefined>;
  /** Resolves to the file's URL when the recording has ended, whatever ended it. */
  record(): Promise<string | undefined>;
  stopRecording(): void;
}

export interface DeviceCameraProps {
  ref: Ref<DeviceCameraHandle>;
  type: AssetType;
  position: 'back' | 'front';
  /** Camera and microphone are held only while this is true. */
  isActive: boolean;
  /** "missing": there is no camera at that position, or it can't be opened. */
  onStatusChange: (status: CameraStatus) => void;
}

export type CameraStatus = 'opening' | 'ready' | 'missing';
