import type { Hub } from '@backend/hub/hub';
import { createPatreonJoinPage, createPatreonSignIn } from './patreonPages';
import { createShopifyPage } from './shopifyPage';
import { createSignInPages } from './signInPages';
import { createWalletPage } from './walletPage';

const JOIN = 'patreon/join/';

/** Stand-ins for other companies' pages, which the app opens in a window of their own. */
export const createOutsidePages = ({ accounts, documents }: Pick<Hub, 'accounts' | 'documents'>) => {
  const proofs = accounts.providerProofs;
  const answerSignIn = createSignInPages(proofs);
  const answerPatreon = createPatreonSignIn({ documents, proofs });
  const answerJoin = createPatreonJoinPage({ documents });
  const answerWallet = createWalletPage(documents);
  const answerShopify = createShopifyPage(documents);
  return async (request: Request, path: string) => {
    if (path === 'wallet') return answerWallet(request);
    if (path === 'shopify') return answerShopify(request);
    if (path === 'patreon') return answerPatreon(request);
    if (path.startsWith(JOIN)) return answerJoin(request, path.slice(JOIN.length));
    return answerSignIn(request, path);
  };
};
