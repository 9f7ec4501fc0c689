import { FontFamily } from './FontFamily';

/** A face of `FontFamily` in lower camel case, as "semiBold". */
export type FaceName = Uncapitalize<keyof typeof FontFamily>;

export const weightFlags = ['light', 'regular', 'medium', 'semiBold', 'bold', 'black'] as const;
export type WeightFlags = Partial<Record<(typeof weightFlags)[number], boolean>>;

const faces: Record<FaceName | 'regular', string> = {
  light: FontFamily.Light,
  regular: FontFamily.Normal,
  normal: FontFamily.Normal,
  medium: FontFamily.Medium,
  semiBold: FontFamily.SemiBold,
  bold: FontFamily.Bold,
  black: FontFamily.Black,
  sequel100Black45: FontFamily.Sequel100Black45,
  sequel100Black65: FontFamily.Sequel100Black65,
  sequel100Black75: FontFamily.Sequel100Black75,
};

/** Returns the requested font family. A named face wins over weight flags, and the heaviest flag over the others. */
export const textFace = (family: FaceName | undefined, flags: WeightFlags): string | undefined => {
  const name = family ?? weightFlags.findLast((flag) => flags[flag]);
  return name && faces[name];
};
