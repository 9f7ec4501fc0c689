/** Only iOS has this animation. */
export const PictureBurst = () => null;
