export const isHapticsAvailable = () => false;
