/** A show's own look, which overrides the app's. */
export interface ShowCustomization {
  primaryDarkColor?: string;
  primaryLightColor?: string;
  lightingBoltImages?: string[];
  lightingBoltButtonImage?: string;
  disableLightingBoltForAll?: boolean;
  tippingEnabled?: boolean;
}
