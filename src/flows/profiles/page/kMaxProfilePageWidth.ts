export const kMaxProfilePageWidth = 935;
