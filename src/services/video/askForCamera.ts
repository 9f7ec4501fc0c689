/** Does nothing: a browser asks for permission when the camera opens. */
export const askForCamera = async () => true;
