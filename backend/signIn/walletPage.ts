import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { tokensOf } from '@backend/wallets/chain';
import { demoWallets } from '@backend/wallets/demoWallets';
import {
  cancelButton,
  drawChoice,
  drawPage,
  escapeHtml,
  readChoice,
  redirectToApp,
  requireReturnAddress,
} from './page';

const refused = { error: 'access_denied' };
const shorten = (address: string) => `${address.slice(0, 8)}…${address.slice(-4)}`;

/** Stands in for the wallet app on the user's phone: connects a wallet, or signs a message with it. */
export const createWalletPage = (documents: Documents) => async (request: Request) => {
  requireReturnAddress(request);
  const params = new URL(request.url).searchParams;
  const message = params.get('message');
  const isSubmitted = request.method === 'POST';
  const chosen = isSubmitted ? await readChoice(request) : null;

  if (message === null) {
    const wallet = demoWallets().find(({ address }) => address === chosen);
    if (isSubmitted)
      return redirectToApp(
        request,
        wallet ? { account: wallet.address, chainId: String(wallet.chainId) } : refused,
      );
    const choices = demoWallets().map(({ name, address, chainId }) => {
      const tokens = tokensOf(documents, address).length;
      const note = chainId === 1 ? `${tokens || 'no'} tokens` : 'not the main network';
      return drawChoice(address, name, `${shorten(address)}, ${note}`);
    });
    return drawPage(
      'Connect a wallet',
      `<p>These wallets live on this machine. The app learns the address and nothing else.</p>
${choices.join('\n')}
${cancelButton}`,
    );
  }

  const wallet =
    demoWallets().find(({ address }) => address === params.get('account')) ??
    refuse('NOT_FOUND', 'This wallet is not on this machine.');
  if (isSubmitted)
    return redirectToApp(request, chosen ? { signature: wallet.signMessage(message) } : refused);
  return drawPage(
    'Sign this message?',
    `<pre>${escapeHtml(message)}</pre>
${drawChoice('sign', 'Sign', `as ${wallet.name}, ${shorten(wallet.address)}`)}
${cancelButton}`,
  );
};
