export type PatreonParamList = {
  loginPatreon: { liveStreamId: string };
  /** `userId` is the host's identifier at Patreon. */
  joinShow: { userId: string };
  patreonError: { message?: string };
};
