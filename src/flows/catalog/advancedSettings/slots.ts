/** Slots of the advanced settings page. The listing's page fills them, so that one form holds all fields. */
export const ADVANCED_SETTINGS = 'live.kestrix.listing.edit.advanced';
export const ADVANCED_SETTINGS_BUTTON = 'live.kestrix.listing.edit.advanced.button';
