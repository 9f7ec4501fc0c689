/** The look of one show, over the app's own. */
export interface ShowCustomization {
  primaryDarkColor?: string;
  primaryLightColor?: string;
  lightingBoltImages?: string[];
  lightingBoltButtonImage?: string;
  disableLightingBoltForAll?: boolean;
  tippingEnabled?: boolean;
}
