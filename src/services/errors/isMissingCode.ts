/** Whether a script of the app couldn't be loaded: the device is offline, or a new release has replaced the file. */
export const isMissingCode = (failure: unknown): failure is Error =>
  failure instanceof Error && failure.name === 'ChunkLoadError';
