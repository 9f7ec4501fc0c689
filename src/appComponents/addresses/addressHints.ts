import type { TextInputProps } from 'react-native';

/**
 * What a phone fills into the fields of a place. Androids go by the first word, iPhones by the second. "address-line1"
 * would not do: React Native tells Androids that it is the state, and that the second line is the city.
 */
export const addressHints = {
  line1: { autoComplete: 'street-address', textContentType: 'streetAddressLine1' },
  line2: { autoComplete: 'postal-address-extended', textContentType: 'streetAddressLine2' },
  city: { autoComplete: 'postal-address-locality', textContentType: 'addressCity' },
  state: { autoComplete: 'postal-address-region', textContentType: 'addressState' },
} as const satisfies Record<string, Pick<TextInputProps, 'autoComplete' | 'textContentType'>>;
