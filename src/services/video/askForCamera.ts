/** Only Androids ask before the camera opens; elsewhere the opening asks by itself. */
export const askForCamera = async () => true;
