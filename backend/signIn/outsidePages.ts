import type { Hub } from '@backend/hub/hub';
import { createPatreonJoinPage, createPatreonSignIn } from './patreonPages';
import { createShopifyPage } from './shopifyPage';
import { createSignInPages } from './signInPages';
import { createWalletPage } from './walletPage';

const JOIN = 'patreon/join/';

/** Stand-ins for other companies' pages, which the app opens in a window of their own. */
export const createOutsidePages = ({ accounts, documents }: Pick<Hub, 'accounts' | 'documents'>) => {
  const proofs = accounts.providerProofs;
  const handleSignIn = createSignInPages(proofs);
  const handlePatreon = createPatreonSignIn({ documents, proofs });
  const handleJoin = createPatreonJoinPage({ documents });
  const handleWallet = createWalletPage(documents);
  const handleShopify = createShopifyPage(documents);
  return async (request: Request, path: string) => {
    if (path === 'wallet') return handleWallet(request);
    if (path === 'shopify') return handleShopify(request);
    if (path === 'patreon') return handlePatreon(request);
    if (path.startsWith(JOIN)) return handleJoin(request, path.slice(JOIN.length));
    return handleSignIn(request, path);
  };
};
