import type { Credential } from '@/services/cloud';

export interface ProviderSignInResult {
  providerId: string;
  credential: Credential;
  scene: 'apple' | 'facebook';
  /** The campaign link that was saved when the sign-in began. Apple's has none. */
  linkId?: string | null;
}

export interface ProviderSignInOptions {
  /** Also for an attempt that is given up. */
  onLoginBegin?: (providerId: string, linkId?: string | null) => void;
  onLoginEnd?: (result: ProviderSignInResult) => void;
}
