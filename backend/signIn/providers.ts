import type { ProviderPerson } from '@backend/hub/providerProofs';

interface Provider {
  name: string;
  /** What its answer calls the proof. */
  proof: 'id_token' | 'access_token';
  /** What its answer says when the person leaves. */
  refusal: string;
  people: ProviderPerson[];
}

export const person = (name: string, domain: string): ProviderPerson => {
  const id = name.toLowerCase().replace(' ', '.');
  return { id, displayName: name, email: `${id}@${domain}` };
};

/** The companies that vouch for people, each with some who have an account there. */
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
