import type { Seeding } from './seeding';

/** Developers who name a password when they start the market may sign in as Ada with it. */
export const seedSampleLogin = ({ accounts }: Seeding) => {
  const { EXPO_PUBLIC_SAMPLE_EMAIL: email, EXPO_PUBLIC_SAMPLE_PASSWORD: password } = process.env;
  if (email && password) accounts.put({ uid: 'ada', email, password });
};
