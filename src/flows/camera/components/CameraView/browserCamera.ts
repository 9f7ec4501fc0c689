import type { DeviceCameraProps } from './DeviceCameraProps';

/** H.264 in MP4 where the browser can write it: iOS plays no WebM. */
const PREFERRED_TYPES = ['video/mp4;codecs=avc1,mp4a.40.2', 'video/mp4;codecs=avc1,opus'];

/** Opens the camera, and a microphone if wanted and available. A computer's only camera is used for both positions. */
export const openStream = async (position: DeviceCameraProps['position'], withSound: boolean) => {
  const devices = await navigator.mediaDevices.enumerateDevices();
  return navigator.mediaDevices.getUserMedia({
    video: { facingMode: position === 'front' ? 'user' : 'environment', width: 1280, height: 720 },
    audio: withSound && devices.some(({ kind }) => kind === 'audioinput'),
  });
};

export const release = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop();
};

/** `file` resolves to a blob URL: the upload takes the file's extension from the blob's type. */
export const recordStream = (stream: MediaStream) => {
  const mimeType = PREFERRED_TYPES.find((type) => MediaRecorder.isTypeSupported(type));
  const recorder = new MediaRecorder(stream, { mimeType });
  const file = new Promise<string | undefined>((resolve, reject) => {
    // Without a time slice, the recorder delivers all data at once, when it stops.
    recorder.ondataavailable = ({ data }) => resolve(data.size ? URL.createObjectURL(data) : undefined);
    recorder.onerror = ({ error }) => reject(error);
  });
  recorder.start();
  const stop = () => {
    // Older versions of Chromium throw if the recorder has already stopped.
    if (recorder.state !== 'inactive') recorder.stop();
  };
  return { file, stop };
};
