export const Neutrals = {
  /** Hairlines between rows. */
  Gray4: '#E2E2E2',
  Gray3: '#8C8C8C',
  Gray9: '#B3B3B3',
} as const;
