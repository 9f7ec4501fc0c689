import type { TextInputProps } from 'react-native';

/**
 * Autofill hints for the address fields: Android uses `autoComplete`, iOS `textContentType`. Don't use "address-line1"
 * and "address-line2" here: React Native maps them to Android's hints for the state and the city.
 */
export const addressHints = {
  line1: { autoComplete: 'street-address', textContentType: 'streetAddressLine1' },
  line2: { autoComplete: 'postal-address-extended', textContentType: 'streetAddressLine2' },
  city: { autoComplete: 'postal-address-locality', textContentType: 'addressCity' },
  state: { autoComplete: 'postal-address-region', textContentType: 'addressState' },
} as const satisfies Record<string, Pick<TextInputProps, 'autoComplete' | 'textContentType'>>;
