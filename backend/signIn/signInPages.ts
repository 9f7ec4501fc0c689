import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { ProviderProofs } from '@backend/hub/providerProofs';
import { refuse } from '@backend/rest/refusal';
import { isLocalOrigin } from '@backend/server/callers';
import { providers } from './providers';

const STYLE = join(__dirname, 'style.css');

/** The proof goes to the app alone, never to a page elsewhere. */
const requireReturnAddress = (address: string | null) => {
  if (address && URL.canParse(address)) {
    const { origin, protocol } = new URL(address);
    if (protocol === 'kestrix:' || isLocalOrigin(origin)) return address;
  }
  return refuse('INVALID_ARGUMENT', 'The way back must lead to the app.');
};

const drawPage = async ({ name, people }: (typeof providers)[string]) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Sign in with ${name}</title>
<style>${await readFile(STYLE, 'utf8')}</style>
<form method="post">
<h1>Sign in with ${name}</h1>
<p>Who are you? These people live on this machine; ${name} itself is not asked.</p>
${people
  .map(
    ({ id, displayName, email }) =>
      `<button name="person" value="${id}"><i>${displayName[0]}</i><b>${displayName}</b>${email}</button>`,
  )
  .join('\n')}
<button class="quiet">Cancel</button>
</form>
</html>`;

/** Stands in for the sign-in pages of Apple and Facebook, and speaks to the app as they do. */
export const createSignInPages = (proofs: ProviderProofs) => async (request: Request, providerId: string) => {
  const provider = Object.hasOwn(providers, providerId) ? providers[providerId] : undefined;
  if (!provider) return refuse('NOT_FOUND', `Nobody signs in with ${providerId}`);
  const question = new URL(request.url).searchParams;
  const returnAddress = requireReturnAddress(question.get('redirect_uri'));
  if (request.method !== 'POST')
    return new Response(await drawPage(provider), {
      headers: { 'content-type': 'text/html; charset=utf-8' },
    });

  const chosen = new URLSearchParams(await request.text()).get('person');
  const person = provider.people.find(({ id }) => id === chosen);
  const answer = new URLSearchParams({
    state: question.get('state') ?? '',
    ...(person
      ? { [provider.proof]: proofs.issue(providerId, person, question.get('nonce') ?? undefined) }
      : { error: provider.refusal }),
  });
  return new Response(null, { status: 303, headers: { location: `${returnAddress}#${answer}` } });
};
