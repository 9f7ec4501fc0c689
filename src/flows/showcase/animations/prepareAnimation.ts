import base from '@assets/shows/celebrations/base.json';
import bolts from '@assets/shows/celebrations/bolts.json';
import firstPurchaseTemplate from '@assets/shows/celebrations/firstPurchaseTemplate.json';
import gift from '@assets/shows/celebrations/gift.json';
import giftTemplate from '@assets/shows/celebrations/giftTemplate.json';
import type { ShowAnimationRequest } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import type { AnimationPlayerProps } from '@/components/platform/AnimationPlayerProps';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { isWeb } from '@/services/environment';
import { defaultAvatarGenerator } from './defaultAvatarGenerator';
import { fillTemplate } from './fillTemplate';
import { processImage } from './processImage';

export type AnimationLayer = Pick<AnimationPlayerProps, 'source' | 'resizeMode'>;

const background: AnimationLayer[] = isWeb ? [] : [{ source: base }];

const faceOf = ({ avatar, firstName, lastName }: Partial<Profile>) =>
  avatar || defaultAvatarGenerator(firstName, lastName);

/** Resolves to the layers to play for a request, the lowest first. */
export const prepareAnimation = async (request: ShowAnimationRequest): Promise<AnimationLayer[]> => {
  switch (request.type) {
    case 'gift': {
      const { fromUser, toUser } = request;
      const [giver, receiver] = await Promise.all([
        processImage(faceOf(fromUser), 500),
        processImage(faceOf(toUser), 500),
      ]);
      const source = fillTemplate(giftTemplate, {
        pictures: { image_1: giver, image_2: receiver },
        texts: {
          GIVER_NAME: screenNameOrNicknameWithInitial(fromUser),
          RECEIVER_NAME: screenNameOrNicknameWithInitial(toUser),
        },
      });
      return [...background, { source: gift }, { source }];
    }
    case 'firstTimePurchase': {
      const { profile, listing } = request;
      const [buyer, product] = await Promise.all([
        processImage(faceOf(profile), 300),
        processImage(listing?.defaultImage ?? '', 300),
      ]);
      const source = fillTemplate(firstPurchaseTemplate, {
        pictures: { image_1: buyer, image_2: product },
        texts: {
          BUYER_NAME: screenNameOrNicknameWithInitial(profile),
          PRODUCT_NAME: listing?.name ?? '',
        },
      });
      return [...background, { source: bolts }, { source, resizeMode: 'center' }];
    }
    case 'lightingBolts':
      return [{ source: bolts }];
  }
};
