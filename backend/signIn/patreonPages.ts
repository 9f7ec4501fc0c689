import type { ProviderPerson, ProviderProofs } from '@backend/hub/providerProofs';
import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import {
  cancelButton,
  drawChoice,
  drawPage,
  escapeHtml,
  readChoice,
  redirectToApp,
  requireReturnAddress,
} from './page';
import { person } from './providers';

const people = ['Ivy Marsh', 'Cole Bennett'].map((name) => person(name, 'patrons.example'));

const creatorName = (documents: Documents, identifier: string) => {
  const [creator] = documents.list('readonlyProfiles', { where: [['patreonIdentifier', '==', identifier]] });
  return creator && String(documents.get(`stores/${creator.id}`)?.name);
};
const membershipsOf = (documents: Documents, { id }: ProviderPerson) => {
  const names = documents
    .list('patrons', { where: [['personId', '==', id]] })
    .map(({ data }) => creatorName(documents, String(data.creator)));
  return names.length ? `Member of ${names.join(', ')}` : 'Member of nothing yet';
};
const drawPeople = (documents: Documents) =>
  people
    .map((someone) =>
      drawChoice(someone.id, someone.displayName, escapeHtml(membershipsOf(documents, someone))),
    )
    .join('\n');

interface PatreonParts {
  documents: Documents;
  proofs: ProviderProofs;
}

/** Stands in for Patreon's sign-in. Its result is a code, which the backend exchanges for the user. */
export const createPatreonSignIn =
  ({ documents, proofs }: PatreonParts) =>
  async (request: Request) => {
    const returnAddress = requireReturnAddress(request);
    if (request.method !== 'POST')
      return drawPage(
        'Log in with Patreon',
        `<p>Who are you? These people live on this machine; Patreon itself is not asked.</p>
${drawPeople(documents)}
${cancelButton}`,
      );
    const chosen = await readChoice(request);
    const someone = people.find(({ id }) => id === chosen);
    const result: Record<string, string> = someone
      ? { code: proofs.issue('patreon', someone, returnAddress) }
      : { error: 'access_denied' };
    return redirectToApp(request, result, '?');
  };

/** Stands in for a creator's page at Patreon, where people become members. */
export const createPatreonJoinPage =
  ({ documents }: Pick<PatreonParts, 'documents'>) =>
  async (request: Request, identifier: string) => {
    const creator = creatorName(documents, identifier) ?? refuse('NOT_FOUND', 'This creator is not known.');
    const name = escapeHtml(creator);
    if (request.method === 'POST') {
      const chosen = await readChoice(request);
      const someone = people.find(({ id }) => id === chosen);
      if (someone) {
        documents.set(`patrons/${identifier}-${someone.id}`, { personId: someone.id, creator: identifier });
        return drawPage(
          `Welcome, ${someone.displayName}`,
          `<p>You are a member of ${name} now. Close this page and log in to the show again.</p>`,
        );
      }
    }
    return drawPage(`Join ${name}`, `<p>Who becomes a member?</p>\n${drawPeople(documents)}`);
  };
