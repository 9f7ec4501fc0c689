import { keepBillingAddress } from '@backend/handlers/accounts/billingAddresses';
import type { StoredAddress } from '@/api/models/records';
import { testCards } from '@/wire/testCards';
import { buyers } from './people';
import { DAY, type Seeding } from './seeding';

/** The saved cards of each buyer, by their last four digits. The other buyers have none. */
const wallets: Record<string, string[] | undefined> = {
  ada: ['4242', '4444'],
  marcus: ['4444'],
  wren: ['4242'],
  devika: ['0005', '4242'],
  olu: ['1117'],
  june: ['5556'],
  tomas: ['4242'],
  zola: ['8210', '4242'],
};
/** Cards that were saved before the card service was in use. With `stripe_required`, buyers must enter them again. */
const unverified = ['ada/4444', 'june/5556'];

const pictureOf = (brand: string) => `cards/${brand.toLowerCase().replace(' ', '-')}.webp`;

export const seedCards = ({ documents, at, media }: Seeding) => {
  for (const brand of new Set(testCards.map((card) => card.brand)))
    documents.set(`cardBrands/${brand}`, { imageUrl: media(pictureOf(brand)) });

  for (const { id: uid, name, age } of buyers) {
    const { defaultAddress } = documents.get(`privateProfiles/${uid}`) ?? {};
    const cards = wallets[uid] ?? [];
    if (cards.length) keepBillingAddress(documents, uid, defaultAddress as StoredAddress);
    cards.forEach((last4, i) => {
      const { brand = '' } = testCards.find((card) => card.last4 === last4) ?? {};
      documents.set(`payments/${uid}/creditCards/${i + 1}-card`, {
        name: name.join(' '),
        type: brand,
        last4digits: last4,
        imageUrl: media(pictureOf(brand)),
        stripePaymentMethodId: unverified.includes(`${uid}/${last4}`) ? null : `pm_seed_${uid}_${last4}`,
        createdAt: at((i - age) * DAY),
      });
    });
  }
  // One buyer has just arrived, with neither card nor address.
  documents.update('privateProfiles/hana', { defaultAddress: null });
};
