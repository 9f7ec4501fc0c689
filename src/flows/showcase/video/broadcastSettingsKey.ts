/** The slot in the broadcast settings page for the settings of the running video engine. */
export const broadcastSettingsKey = 'broadcastSettings';
