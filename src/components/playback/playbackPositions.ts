/** How far each video was watched in this run, in milliseconds, by its playback id. */
export const playbackPositions = new Map<string, number>();
