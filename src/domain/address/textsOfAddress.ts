import type { Address } from './Address';

type Place = Partial<Pick<Address, 'line1' | 'line2' | 'city' | 'state' | 'postalCode'>>;

export const nameOnAddress = ({ firstName, lastName }: Pick<Address, 'firstName' | 'lastName'>) =>
  `${firstName} ${lastName}`;

/** Returns the lines of an address as on a letter: first the street, then the city. */
export const linesOfAddress = ({ line1, line2, city, state, postalCode }: Place) => [
  [line1, line2].filter(Boolean).join(', '),
  `${city}, ${state} ${postalCode}`,
];

/** The known parts of the address, in one line. */
export const formatAddress = ({ line1, line2, city, state, postalCode }: Place) =>
  [line1, line2, city, state, postalCode].filter(Boolean).join(', ');
