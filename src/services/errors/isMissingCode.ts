/** A script of the app did not arrive: the line was down, or a release has replaced it. */
export const isMissingCode = (failure: unknown): failure is Error =>
  failure instanceof Error && failure.name === 'ChunkLoadError';
