import type { Seeding } from './seeding';

/** Lets developers sign in as Ada with an email address and a password from the environment. */
export const seedSampleLogin = ({ accounts }: Seeding) => {
  const { EXPO_PUBLIC_SAMPLE_EMAIL: email, EXPO_PUBLIC_SAMPLE_PASSWORD: password } = process.env;
  if (email && password) accounts.put({ uid: 'ada', email, password });
};
