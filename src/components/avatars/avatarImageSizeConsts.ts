/** In layout points. */
export const avatarImageSizeConsts = { small: 34, normal: 76, large: 116 } as const;
