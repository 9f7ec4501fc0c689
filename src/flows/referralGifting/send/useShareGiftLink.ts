import type { LinkMethod } from '@/api/enums/links';
import { useLoading } from '@/components/actions/useLoading';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { shareTextToClipboard, shareTextToSMS, shareToEmail } from '@/services/sharing/socialShare';
import type { SendGiftParamList } from './sendGiftNavigation';
import { useSendGiftFlowNavigation } from './sendGiftNavigation';

interface Way {
  method: LinkMethod;
  text: string;
  /**
   * Resolves when the flow may continue, whether or not the link was sent: SMS and mail apps don't report that.
   * `link` is a promise, because browsers only allow copying that starts with the press: once the link exists, it is
   * too late.
   */
  share: (link: Promise<string>, text: string) => Promise<unknown>;
}

const invitation = (trade: string) =>
  `Hey, I sent you a free gift from Zezozoredaz that I think you'd love! Zezozoredaz is a live streaming ${trade} app that is super fun. Click the link below to download the app and get the gift.`;

const ways = {
  sms: {
    method: 'SMS',
    text: invitation('ecommerce'),
    share: async (link, text) => shareTextToSMS(`${text} Link: ${await link}`),
  },
  email: {
    method: 'EMAIL',
    text: invitation('eCommerce'),
    share: async (link, text) =>
      shareToEmail({
        title: 'I’m sending you a free gift from kestrix',
        content: `${text} \n\nLink: ${await link}`,
      }),
  },
  copy_link: {
    method: 'GENERIC',
    text: invitation('ecommerce'),
    share: (link) => shareTextToClipboard(link),
  },
} satisfies Record<string, Way>;

/** Returns a function that creates a new link to the gift, shares it, and opens the page that asks if it was sent. */
export const useShareGiftLink = ({ gift, variantId }: SendGiftParamList['_sendGift']) => {
  const { navigate } = useSendGiftFlowNavigation();
  const { linkService } = useServiceFactory();
  const loading = useLoading();
  return async (type: keyof typeof ways) => {
    const { method, text, share }: Way = ways[type];
    AnalyticEvents.default.referralGiftingSendGiftFlowGiftLinkShareButtonPressed({ type });
    loading.show();
    try {
      const link = linkService.linksApiControllerCreateLink({
        createLinkRequest: {
          type: 'REFERRAL_GIFTING',
          method,
          actions: {},
          linkParams: {},
          shareTarget: { type: 'REFERRAL_GIFTING', referralGiftId: gift.id, variantId },
          social: { st: text, sd: '', si: gift.listing.defaultImage },
        },
      });
      await share(
        link.then(({ shortLink }) => shortLink),
        text,
      );
      navigate('_confirmSent');
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  };
};
