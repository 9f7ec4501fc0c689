export type PatreonParamList = {
  loginPatreon: { liveStreamId: string };
  /** `userId` is who the creator is at Patreon. */
  joinShow: { userId: string };
  patreonError: { message?: string };
};
