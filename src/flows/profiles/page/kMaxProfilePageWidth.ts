/** No profile is laid out wider. */
export const kMaxProfilePageWidth = 935;
