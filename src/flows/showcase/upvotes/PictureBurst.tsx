/** Only one platform has sparks. */
export const PictureBurst = () => null;
