import './fontFaces.web';
import './pointerFeedback.web';

/** The browser fetches a face when a text first uses it: nothing has to wait here. */
export const useAppFonts = (): boolean => true;
