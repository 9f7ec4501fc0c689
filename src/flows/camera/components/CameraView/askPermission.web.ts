import type * as Native from './askPermission';
import { release } from './browserCamera';

/** False or undefined if the browser can't tell: some don't know the permission; Android's web views lack the API. */
const isGranted = (name: PermissionName) =>
  navigator.permissions?.query({ name }).then(
    ({ state }) => state === 'granted',
    () => false,
  );

/** Opens the device, which makes the browser ask the user. A missing or busy device doesn't count as a refusal. */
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
