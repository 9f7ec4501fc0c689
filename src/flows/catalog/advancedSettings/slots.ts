/** The listing's own page fills these places of the advanced settings, so that one form holds everything. */
export const ADVANCED_SETTINGS = 'live.kestrix.listing.edit.advanced';
export const ADVANCED_SETTINGS_BUTTON = 'live.kestrix.listing.edit.advanced.button';
