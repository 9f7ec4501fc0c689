import type * as Native from './askPermission';
import { release } from './browserCamera';

/** Not every browser tells, and those within Android's apps can't be asked. */
const isGranted = (name: PermissionName) =>
  navigator.permissions?.query({ name }).then(
    ({ state }) => state === 'granted',
    () => false,
  );

/** A browser asks when the device is opened. One that is missing or busy has not been refused. */
const request = async (device: MediaStreamConstraints) => {
  try {
    release(await navigator.mediaDevices.getUserMedia(device));
    return true;
  } catch (failure) {
    return failure instanceof DOMException && !['NotAllowedError', 'SecurityError'].includes(failure.name);
  }
};

export const askPermission: typeof Native.askPermission = async () =>
  ((await isGranted('camera')) || (await request({ video: true }))) &&
  ((await isGranted('microphone')) || (await request({ audio: true })));
