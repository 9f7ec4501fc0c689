/** Sizes in design units, shared by the cards and the grids that contain them. */
export const kAnyVideoCardDefaultBottomContainerMarginTop = 4;
export const kAnyVideoDefaultProfileAvatarSize = 20;
export const kAnyVideoDefaultProfileTitleFontSize = 8;
export const kAnyVideoDefaultProfileTitleLineHeight = 12;
export const kAnyVideoDefaultProfileTitleNumberOfLines = 1;
export const kAnyVideoTitleDefaultNumberOfLines = 2;
export const kAnyVideoTitleDefaultFontSize = 10;
export const kAnyVideoTitleDefaultLineHeight = 12;
