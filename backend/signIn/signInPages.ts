import type { ProviderProofs } from '@backend/hub/providerProofs';
import { refuse } from '@backend/rest/refusal';
import { cancelButton, drawChoice, drawPage, readChoice, redirectToApp, requireReturnAddress } from './page';
import { providers } from './providers';

/** Stands in for the sign-in pages of Apple and Facebook, and responds to the app as they do. */
export const createSignInPages = (proofs: ProviderProofs) => async (request: Request, providerId: string) => {
  const provider = Object.hasOwn(providers, providerId) ? providers[providerId] : undefined;
  if (!provider) return refuse('NOT_FOUND', `Nobody signs in with ${providerId}`);
  const { name, people } = provider;
  requireReturnAddress(request);
  if (request.method !== 'POST')
    return drawPage(
      `Sign in with ${name}`,
      `<p>Who are you? These people live on this machine; ${name} itself is not asked.</p>
${people.map(({ id, displayName, email }) => drawChoice(id, displayName, email)).join('\n')}
${cancelButton}`,
    );

  const chosen = await readChoice(request);
  const person = people.find(({ id }) => id === chosen);
  const nonce = new URL(request.url).searchParams.get('nonce') ?? undefined;
  return redirectToApp(
    request,
    person ? { [provider.proof]: proofs.issue(providerId, person, nonce) } : { error: provider.refusal },
  );
};
