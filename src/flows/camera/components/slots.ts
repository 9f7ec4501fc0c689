/** Places in the page's bottom bar, filled by whichever camera view is shown. */
export const SHUTTER_SLOT = 'live.kestrix.camera.shutter';
export const SWITCH_SLOT = 'live.kestrix.camera.switch';
/** The whole page, which can still be left. */
export const WAITING_SLOT = 'live.kestrix.camera.waiting';
