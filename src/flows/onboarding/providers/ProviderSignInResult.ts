import type { Credential } from '@/services/cloud';

export interface ProviderSignInResult {
  providerId: string;
  credential: Credential;
  scene: 'apple' | 'facebook';
  /** Id of the campaign link that was saved when the sign-in began. Missing for Apple. */
  linkId?: string | null;
}

export interface ProviderSignInOptions {
  /** Also called for an attempt that the user then cancels. */
  onLoginBegin?: (providerId: string, linkId?: string | null) => void;
  onLoginEnd?: (result: ProviderSignInResult) => void;
}
