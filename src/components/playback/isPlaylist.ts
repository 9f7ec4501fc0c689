/** Whether the address is that of an HLS playlist, and not of one file. */
export const isPlaylist = (uri: string) => uri.includes('.m3u8');
