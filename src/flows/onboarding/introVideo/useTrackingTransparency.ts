/** Only iOS has a tracking permission. */
export const useTrackingTransparency = () => {};
