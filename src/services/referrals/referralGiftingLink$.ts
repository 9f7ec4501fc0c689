import { firstValueFrom, map, type Observable, of } from 'rxjs';
import { LinkType } from '@/api/enums/links';
import type { ReferralGiftingLink } from '@/domain/referral/referralGifts';
import { cloud, docDataWithId } from '@/services/cloud';
import { isId } from '@/wire/paths';

/** The gift link for a code from a URL. Undefined for any other kind of link and for an invalid code. */
export const referralGiftingLink$ = (code: string): Observable<ReferralGiftingLink | undefined> =>
  isId(code)
    ? docDataWithId(cloud.firestore().collection<ReferralGiftingLink>('links').doc(code)).pipe(
        map((link) => (link.type === LinkType.ReferralGifting ? link : undefined)),
      )
    : of(undefined);

const readLink = (code: string) => firstValueFrom(referralGiftingLink$(code));

export const useWiredGetReferralGiftLink = () => readLink;
