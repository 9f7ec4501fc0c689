import type { Address } from './Address';

type Place = Partial<Pick<Address, 'line1' | 'line2' | 'city' | 'state' | 'postalCode'>>;

export const nameOnAddress = ({ firstName, lastName }: Pick<Address, 'firstName' | 'lastName'>) =>
  `${firstName} ${lastName}`;

/** The street lines, then the town, as on a letter. */
export const linesOfAddress = ({ line1, line2, city, state, postalCode }: Place) => [
  [line1, line2].filter(Boolean).join(', '),
  `${city}, ${state} ${postalCode}`,
];

/** All that is known of the place, in one line. */
export const formatAddress = ({ line1, line2, city, state, postalCode }: Place) =>
  [line1, line2, city, state, postalCode].filter(Boolean).join(', ');
