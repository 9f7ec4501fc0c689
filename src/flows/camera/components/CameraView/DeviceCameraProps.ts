import type { Ref } from 'react';
import type { AssetType } from '@/services/uploads/uploadFile';

export interface DeviceCameraHandle {
  takePhoto(): Promise<{ uri: string; width: number; height: number } | undefined>;
  /** Answers the file's address when the recording has ended, whatever ended it. */
  record(): Promise<string | undefined>;
  stopRecording(): void;
}

export interface DeviceCameraProps {
  ref: Ref<DeviceCameraHandle>;
  type: AssetType;
  position: 'back' | 'front';
  /** Camera and microphone are held only while this is true. */
  isActive: boolean;
  /** "missing": the device has no camera at that position that it could open. */
  onStatusChange: (status: CameraStatus) => void;
}

export type CameraStatus = 'opening' | 'ready' | 'missing';
