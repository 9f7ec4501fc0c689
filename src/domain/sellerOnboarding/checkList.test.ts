import type { CheckListConfig, SellerOnboardingConfig } from '@/domain/publicConfig/PublicConfig';
import { Timestamp } from '@/wire/values';
import { checkListSteps, type SellerProgress } from './checkListSteps';
import { isCheckListDue, kvrPayStanding, type SellerRecords } from './sellerStanding';
import { synthesizeCheckListConfig } from './synthesizeCheckListConfig';

const DAY = 86_400_000;
const day = (days: number) => Timestamp.fromMillis(days * DAY);

const business = { isCreator: false, isKvrPayEnabled: false, isKvrPayEnforced: false };
const creator = { ...business, isCreator: true };
const stepsOf = (
  kind: typeof business,
  config?: SellerOnboardingConfig,
  progress?: Partial<SellerProgress>,
) =>
  checkListSteps(synthesizeCheckListConfig(kind, config), {
    inventoryCount: 0,
    storefrontCount: 0,
    ...progress,
  } as SellerProgress);
const forAll = (config: CheckListConfig) => ({ check_list_config: { default: config } });

test.each<[string, Parameters<typeof stepsOf>, string]>([
  ['a business', [business], 'StoreInfo StoreReel BusinessLocation ShippingOptions Rovanta'],
  ['a creator', [creator], 'StoreInfo StoreReel Inventory Storefront Rovanta'],
  [
    'a business with mandatory Kvr Pay and optional Rovanta',
    [{ ...business, isKvrPayEnabled: true, isKvrPayEnforced: true }, undefined, { isRovantaOptional: true }],
    'KvrPay StoreInfo StoreReel BusinessLocation ShippingOptions',
  ],
  [
    'a business whose own configuration overrides the default',
    [
      business,
      {
        check_list_config: {
          default: { store_info: { required: false }, store_reel: { required: false } },
          business: { store_reel: { required: true }, inventory_listings: { required: true } },
          creator: { rovanta: { required: false } },
        },
      },
    ],
    'StoreReel BusinessLocation ShippingOptions Inventory Rovanta',
  ],
  [
    'a creator with null, undefined and equal sort orders',
    [
      creator,
      forAll({
        rovanta: { sort_order: null as never },
        store_reel: { sort_order: undefined },
        store_favorites: { sort_order: 20 },
      }),
    ],
    'Rovanta StoreInfo Storefront StoreReel Inventory',
  ],
])('the checklist contains the right steps for %s', (_, given, types) => {
  expect(stepsOf(...given).map(({ type }) => type)).toEqual(types.split(' '));
});

test.each<[SellerOnboardingConfig | undefined, number, object]>([
  [
    undefined,
    7,
    { valid: false, subTitle: '7 out of 20', description: expect.stringContaining('least 20 products') },
  ],
  [{ min_inventory_listing_count: 3 }, 3, { valid: true, subTitle: undefined }],
  [
    {
      min_inventory_listing_count: 3,
      ...forAll({ inventory_listings: { min_listing_count: 0, description: '{limit} {limit}' } }),
    },
    0,
    { valid: true, name: 'Inventory', description: '0 {limit}' },
  ],
])('the inventory step is right for the configuration %j and %i products', (config, inventoryCount, step) => {
  expect(stepsOf(creator, config, { inventoryCount })[2]).toMatchObject(step);
});

/** A seller whose profile and store were made on day 10. */
const seller = (publicConfig: SellerRecords['publicConfig'], others?: object) =>
  ({
    profile: { userType: 'seller', createdAt: day(10) },
    privateProfile: {},
    readonlyProfile: { features: { stripeConnect: true } },
    store: { createdAt: day(10) },
    publicConfig: { enable_seller_onboarding: true, ...publicConfig },
    ...others,
  }) as unknown as SellerRecords;
const completed = { sellerOnboardingCompleted: true, sellerOnboardingCompletedBy: 'seller' };

test.each<[string, SellerRecords, boolean]>([
  ['due if no limits are configured', seller({}), true],
  ['not due while it is switched off', seller({ enable_seller_onboarding: undefined }), false],
  [
    'not due for a profile created exactly at the start date',
    seller({ seller_onboarding: { enforced_after: day(10) } }),
    false,
  ],
  [
    'due for a profile created after the start date in the checklist’s own configuration',
    seller({ seller_onboarding: { enforced_after: day(11), ...forAll({ enforced_after: day(9) }) } }),
    true,
  ],
  ['due on the last day of the limit', seller({ seller_onboarding: { limit_in_days: 5 } }), true],
  ['not due after the last day of the limit', seller({ seller_onboarding: { limit_in_days: 4.99 } }), false],
  [
    'not due once it is completed',
    seller({}, { privateProfile: { ...completed, sellerOnboardingCompletedAt: day(12) } }),
    false,
  ],
  [
    'due while its completion is still being saved',
    seller({}, { privateProfile: { ...completed, sellerOnboardingCompletedAt: null } }),
    true,
  ],
])('on day 15 the checklist is %s', (_, records, isDue) => {
  const checkList = synthesizeCheckListConfig(business, records.publicConfig.seller_onboarding);
  expect(isCheckListDue(records, checkList, 15 * DAY)).toBe(isDue);
});

test.each<[string, SellerRecords, boolean]>([
  ['enforced for a store opened after the reminder date', seller({ kvr_pay_remind_after: day(9) }), true],
  [
    'not enforced for an older store before the deadline',
    seller({ kvr_pay_remind_after: day(10), kvr_pay_enforced_after: day(15) }),
    false,
  ],
  ['enforced for an older store after the deadline', seller({ kvr_pay_enforced_after: day(14) }), true],
  [
    'not enforced for a store without the feature',
    seller({ kvr_pay_enforced_after: day(1) }, { readonlyProfile: {} }),
    false,
  ],
  [
    'not enforced for a creator',
    seller({ kvr_pay_enforced_after: day(1) }, { profile: { userType: 'seller', storeType: 'Creator' } }),
    false,
  ],
])('on day 15 Kvr Pay is %s', (_, records, isEnforced) => {
  expect(kvrPayStanding(records, 15 * DAY).isKvrPayEnforced).toBe(isEnforced);
});
