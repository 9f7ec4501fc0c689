import { connectMetaAccounts } from '@backend/server/postLinks/connectMetaAccounts';
import { partnerAccount } from '@backend/server/postLinks/PartnerAccount';
import { DAY, type Seeding } from './seeding';

const WORKING = 'cuddlepost';
const EXPIRED = 'lowhum';
const WITHOUT_INSTAGRAM = 'northfold';

/** Each channel gets the id of its connection: "facebook" and "instagram". */
const finishSetup = ({ documents, at }: Seeding, sellerId: string, { isExpired = false } = {}) => {
  connectMetaAccounts(documents, sellerId);
  const account = partnerAccount(documents, sellerId);
  for (const connection of account.list('connections')) {
    const { id, reaches } = account.put('connections', { ...connection, isExpired });
    for (const { extId, name, type } of reaches)
      account.put('channels', { id, connectionId: id, extId, name, type });
  }
  documents.update(`privateProfiles/${sellerId}`, {
    'rovanta.onboardingFinished': true,
    'rovanta.onboardingFinishedAt': at(-40 * DAY),
    'rovanta.waitingForAppSetup': false,
    'rovanta.appSetupFinished': true,
  });
};

const seedRules = ({ documents, at, media }: Seeding) => {
  const account = partnerAccount(documents, WORKING);
  const bear = media('products/barnaby-bear.webp');
  const { origin } = new URL(bear);
  const commentResponses = ['Sent you a message!', 'Look into your inbox.', 'It is on its way to you.'];
  account.put('rules', {
    id: 'adopt-barnaby',
    name: 'Adopt Barnaby',
    destinationType: 'Product',
    channelId: 'instagram',
    extPostId: 'barnaby-bear-new',
    keyword: 'BEAR,Barnaby',
    status: 'published',
    commentResponses,
    messageTemplate: {
      templateType: 'generic',
      data: {
        title: 'Barnaby has packed his things.',
        imageUrl: bear,
        buttons: [
          {
            title: 'Take him home',
            url: `${origin}/products/${WORKING}/barnaby-bear#t=product&uid=${WORKING}&id=barnaby-bear`,
          },
        ],
      },
    },
    createdAt: at(-12 * DAY).toMillis(),
    lastPublishedAt: at(-11 * DAY).toMillis(),
  });
  account.put('rules', {
    id: 'meet-pepper',
    name: 'Meet Pepper',
    destinationType: 'KesClip',
    channelId: 'instagram',
    extPostId: 'next_post',
    keyword: 'CAT',
    status: 'draft',
    commentResponses,
    messageTemplate: {
      templateType: 'generic',
      data: {
        title: 'See how Pepper met the others.',
        imageUrl: media('products/pepper-cat.webp'),
        buttons: [
          {
            title: 'Watch the clip',
            url: `${origin}/kesclip_v1/${WORKING}/pepper-moves-in#t=clip&uid=${WORKING}&id=pepper-moves-in`,
          },
        ],
      },
    },
    createdAt: at(-0.5 * DAY).toMillis(),
  });
};

/** Three sellers have connected their accounts to the auto-reply service; the others haven't set it up yet. */
export const seedAutoReply = (seeding: Seeding) => {
  const { documents } = seeding;
  finishSetup(seeding, WORKING);
  seedRules(seeding);
  documents.update(`readonlyProfiles/${WORKING}`, { 'features.rovantaOtherLinkType': true });
  finishSetup(seeding, EXPIRED, { isExpired: true });
  connectMetaAccounts(documents, WITHOUT_INSTAGRAM, { hasInstagram: false });
};
