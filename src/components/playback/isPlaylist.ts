/** Whether the URL is that of an HLS playlist, and not of a single file. */
export const isPlaylist = (uri: string) => uri.includes('.m3u8');
