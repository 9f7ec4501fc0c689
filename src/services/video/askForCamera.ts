/** A browser asks by itself as the camera opens. */
export const askForCamera = async () => true;
