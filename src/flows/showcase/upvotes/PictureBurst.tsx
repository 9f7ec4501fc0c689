/** Plays on one platform only. */
export const PictureBurst = () => null;
