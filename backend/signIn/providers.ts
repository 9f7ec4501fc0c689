import type { ProviderPerson } from '@backend/hub/providerProofs';

interface Provider {
  name: string;
  /** The name of the proof in the provider's response. */
  proof: 'id_token' | 'access_token';
  /** The error in the provider's response when the user cancels. */
  refusal: string;
  people: ProviderPerson[];
}

export const person = (name: string, domain: string): ProviderPerson => {
  const id = name.toLowerCase().replace(' ', '.');
  return { id, displayName: name, email: `${id}@${domain}` };
};

export const providers: Record<string, Provider> = {
  'apple.com': {
    name: 'Apple',
    proof: 'id_token',
    refusal: 'user_cancelled_authorize',
    people: ['Robin Vale', 'June Park', 'Theo Lind'].map((name) => person(name, 'orchard.example')),
  },
  'facebook.com': {
    name: 'Facebook',
    proof: 'access_token',
    refusal: 'access_denied',
    people: ['Nora Quist', 'Sam Ortega', 'Priya Nair'].map((name) => person(name, 'friends.example')),
  },
};
