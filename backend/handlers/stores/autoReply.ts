import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { connectMetaAccounts } from '@backend/server/postLinks/connectMetaAccounts';
import { SendRovantaEmailRequestActionEnum } from '@/api/enums/autoReply';

/** In ms. No email is really sent: after this time, the backend acts as if the seller had opened its link. */
const AT_THE_DESKTOP = 4000;

export const autoReplyHandlers: Handlers = {
  storeApiControllerGetQuorviaShopKesLinkToken: ({ params: { sellerId }, me, market: { accounts } }) => ({
    token: accounts.postLinksToken(requireUser(me, sellerId).uid),
  }),

  /** The URL contains no seller id: the seller is the caller. */
  storeApiControllerSendRovantaEmails: ({
    params: { sendRovantaEmailRequest },
    me,
    market: { documents },
  }) => {
    const { uid } = requireUser(me);
    if (!documents.has(`stores/${uid}`)) refuse('PERMISSION_DENIED', 'Only sellers can set up Rovanta.');
    if (sendRovantaEmailRequest.action === SendRovantaEmailRequestActionEnum.FinishViaDesktop)
      setTimeout(() => connectMetaAccounts(documents, uid), AT_THE_DESKTOP);
  },
};
