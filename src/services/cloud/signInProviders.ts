import type { Cloud } from './cloud';

export const signInProviders: Cloud['firebaseFull'] = {
  auth: {
    PhoneAuthProvider: { PROVIDER_ID: 'phone' },
    EmailAuthProvider: { PROVIDER_ID: 'password' },
    FacebookAuthProvider: { PROVIDER_ID: 'facebook.com' },
  },
};
