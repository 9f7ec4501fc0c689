/** A browser's file can't be changed in its place. */
export const forgetPlace = async (_uri: string) => {};
