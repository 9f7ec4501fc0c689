/** Names of the portal hosts in the page's bottom bar, where each kind of camera view puts its buttons. */
export const SHUTTER_SLOT = 'live.kestrix.camera.shutter';
export const SWITCH_SLOT = 'live.kestrix.camera.switch';
/** Portal host over the whole page, for the spinner. The page can still be left. */
export const WAITING_SLOT = 'live.kestrix.camera.waiting';
