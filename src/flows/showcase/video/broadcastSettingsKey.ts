/** The slot of the host's settings page that the video fills, and whoever has settings for its engine. */
export const broadcastSettingsKey = 'broadcastSettings';
