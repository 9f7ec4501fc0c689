import type { PublicConfig } from '@/domain/publicConfig/PublicConfig';
import { MINUTE, type Seeding } from './seeding';

/** The operators' switches, set so that a newcomer can try everything and is asked for little. */
export const seedPublicConfig = ({ documents, at }: Seeding) => {
  // With a higher version, users would have to update the phone app first.
  documents.set('config/remoteConfig', { force_update_version: '1.0.0', goshippo_shipping_fee: 5 });
  documents.set('config/public_config', {
    auth: {
      required_for_mobile: false,
      facebook_login_enabled: true,
      login_remind_enabled: true,
      initial_login_remind_delay: 10 * MINUTE,
      recurrent_login_remind_interval: 30 * MINUTE,
      login_remind_max_count: 2,
    },
    enable_referral_gifting: true,
    allow_remove_categories: true,
    // Guides new sellers through the setup of their store, but not the seeded ones, whose stores are older.
    enable_seller_onboarding: true,
    seller_onboarding: { enforced_after: at(0), min_inventory_listing_count: 3, min_public_listing_count: 1 },
    apple_pay_use_kvr_as_merchant_name: false,
    stripe_required: false,
    kvr_features: { enable_kes_clips_seller: true },
    native_compress_videos: true,
    video_cover: {
      ios: 'auto',
      android: 'image',
      web: 'auto',
      image_cover_type: 'thumbnail',
      with_image_cover_bg: true,
    },
    order_videos: { compression: { method: 'auto' } },
    kes_clips: { compression: { method: 'auto' } },
    moderation: { user_blocking: true },
    discovery: { use_featured_show_impl_for_event: true },
    upvote_pin_time: { initial: 6, additional: 6 },
    auction_timer_countdown_seconds: 15,
    pdp: {
      rating_count_visible_threshold: 1,
      min_inventory_level_for_hide_qty: 5,
      show_sku_label: false,
      show_dropship_supplier_name_label: true,
      hide_single_variant: true,
      refund_return_text_copy: 'Not as shown? Send it back within 7 days and get your money back.',
    },
    profile_page: { creator: { stats_visible_min_sold_items: 1, hours_live_visible_min_hours: 1 } },
    rovanta: { enabled_in_app: true, enabled_for_all_sellers_by_default: true },
  } satisfies PublicConfig);
};
