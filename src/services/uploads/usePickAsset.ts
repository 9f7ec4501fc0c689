import {
  type ImagePickerAsset,
  type ImagePickerResult,
  launchImageLibraryAsync,
  requestMediaLibraryPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { useCallback } from 'react';
import { Platform } from 'react-native';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { currentUserId } from '@/services/session/currentUserId';
import { canIgnoreMediaLibraryPermissionError } from './canIgnoreMediaLibraryPermissionError';
import { PermissionError } from './PermissionError';
import { removeLocation } from './removeLocation';
import { UNDISPLAYABLE_PICTURE } from './undisplayablePicture';
import type { AssetType } from './uploadFile';

export type PickedAsset = { cancelled: true } | ({ cancelled: false } & ImagePickerAsset);

interface PickOptions {
  skipPermissionCheck?: boolean;
  /** From 0 to 1. */
  quality?: number;
}

const refusesAlways = safeMarkDevFlag(false);

const writtenAsJpeg = async (picture: ImagePickerAsset) => {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const drawn = await ImageManipulator.manipulate(picture.uri).renderAsync();
  const { uri, width, height } = await drawn.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
  return { ...picture, uri, width, height, mimeType: 'image/jpeg', file: undefined };
};

/**
 * Converts HEIC and TIFF to JPEG, since most browsers can't show them. Goes by `mimeType`, because Android's picker
 * gives HEIC files the name of a JPEG.
 */
const toDisplayable = async (picture: ImagePickerAsset) => {
  const isRare = /^image\/(hei[cf]|tiff)/.test(picture.mimeType ?? '');
  const displayable = isRare ? await writtenAsJpeg(picture).catch(onErrorIgnore) : picture;
  // An unreadable picture has no size. In some browsers, neither has an SVG without a width and height.
  const isRead = displayable && (displayable.width > 0 || displayable.mimeType === 'image/svg+xml');
  if (!isRead) throw new Error(UNDISPLAYABLE_PICTURE);
  return displayable;
};

export const toPickedAsset = async ({ assets }: ImagePickerResult): Promise<PickedAsset> => {
  const asset = assets?.[0];
  if (!asset) return { cancelled: true };
  const displayable = asset.type === 'image' ? await toDisplayable(asset) : asset;
  const uri = (await removeLocation(displayable).catch(onErrorIgnore)) ?? displayable.uri;
  return { cancelled: false, ...displayable, uri };
};

const permissionError = (cause?: unknown) =>
  new PermissionError(
    'Sorry, we need media library permissions to make this work. ' +
      'Please go to app settings and grant these permissions and try again. ' +
      (canIgnoreMediaLibraryPermissionError()
        ? '\n\nIf you are using Android device with system version 13 or above, and has granted permissions to the app once before, you can simply ignore this error and try again. '
        : ''),
    cause,
  );

const requirePermission = async () => {
  if (refusesAlways) throw permissionError();
  const { status } = await requestMediaLibraryPermissionsAsync().catch((failure: unknown) => {
    throw permissionError(failure);
  });
  if (status !== 'granted') throw permissionError();
};

/** Lets the user choose one photo or video of the device. */
export const usePickAsset = (type: AssetType) =>
  useCallback(
    async ({ skipPermissionCheck, quality }: PickOptions = {}) => {
      if (!currentUserId()) throw new Error('You need to log in first.');
      if (Platform.OS === 'android' && !skipPermissionCheck) await requirePermission();
      const mediaTypes = type === 'photo' ? ('images' as const) : ('videos' as const);
      const chosen = await launchImageLibraryAsync({
        mediaTypes,
        base64: false,
        // At quality 1 an iPhone returns raw pictures unconverted, but named as JPEG.
        quality: quality ?? (Platform.OS === 'ios' ? 0.9 : undefined),
        // Most browsers can't show the iPhone's own formats, HEIC and HEVC.
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      });
      return toPickedAsset(chosen);
    },
    [type],
  );
