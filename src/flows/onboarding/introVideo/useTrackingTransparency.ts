/** Only iPhones ask whether apps may track their owner. */
export const useTrackingTransparency = () => {};
