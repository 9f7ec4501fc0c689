export const newAppLogoSizeByHeight = (height: number) => ({ width: height * (710 / 107), height });
