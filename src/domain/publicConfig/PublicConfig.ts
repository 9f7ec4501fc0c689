import type { Timestamp } from '@/domain/basics/Timestamp';

export interface EditorialValue {
  title?: string;
  value?: string;
  format?: 'text' | 'markdown' | 'html';
}

export interface CheckListSection {
  title?: string;
  description?: string;
  required?: boolean;
  sort_order?: number;
  min_listing_count?: number;
}

export type SellerOnboardingSection =
  | 'kvr_pay'
  | 'store_info'
  | 'store_reel'
  | 'business_location'
  | 'shipping_options'
  | 'inventory_listings'
  | 'store_favorites'
  | 'rovanta';

export interface CheckListConfig extends Partial<Record<SellerOnboardingSection, CheckListSection>> {
  continue_button_text?: string;
  skip_button_text?: string;
  force_completion_before_proceeding_in_app?: boolean;
  enforced_after?: Timestamp;
  limit_in_days?: number;
}

export interface SellerOnboardingConfig {
  enforced_after?: Timestamp;
  limit_in_days?: number;
  min_inventory_listing_count?: number;
  min_public_listing_count?: number;
  check_list_config?: Partial<Record<'default' | 'creator' | 'business', CheckListConfig>>;
}

export interface VideoCompression {
  method?: 'auto' | 'manual';
  maxSize?: number;
  resolution?: number | string;
}

export interface VideoCoverConfig {
  ios?: string;
  android?: string;
  web?: string;
  image_cover_type?: string;
  with_image_cover_bg?: boolean;
}

export interface ListingPageConfig {
  rating_count_visible_threshold?: number;
  min_inventory_level_for_hide_qty?: number;
  shipping_to_us_only?: EditorialValue;
  openbox?: {
    free_shipping?: EditorialValue;
    explicit_free_shipping?: EditorialValue;
    free_shipping_available?: Record<string, EditorialValue | undefined>;
  };
  show_sku_label?: boolean;
  show_dropship_supplier_name_label?: boolean;
  hide_single_variant?: boolean;
  refund_return_text_copy?: string;
}

/** Settings that the operators can change at any time. Any may be missing: the code that uses it has a default. */
export interface PublicConfig {
  auth?: {
    required_for_mobile?: boolean;
    facebook_login_enabled?: boolean;
    login_remind_enabled?: boolean;
    initial_login_remind_delay?: number;
    recurrent_login_remind_interval?: number;
    login_remind_max_count?: number;
  };
  enable_referral_gifting?: boolean;
  allow_remove_categories?: boolean;
  enable_seller_onboarding?: boolean;
  kvr_pay_remind_after?: Timestamp;
  kvr_pay_enforced_after?: Timestamp;
  seller_onboarding?: SellerOnboardingConfig;
  apple_pay_use_kvr_as_merchant_name?: boolean;
  stripe_required?: boolean;
  force_merge_account_for_signup_after?: Timestamp;
  kvr_features?: { enable_kes_clips_seller?: boolean };
  native_compress_videos?: unknown;
  video_cover?: VideoCoverConfig;
  order_videos?: { compression?: VideoCompression };
  kes_clips?: { compression?: VideoCompression };
  moderation?: { user_blocking?: boolean };
  discovery?: { use_featured_show_impl_for_event?: boolean };
  upvote_pin_time?: { initial?: number; additional?: number };
  auction_timer_countdown_seconds?: number;
  pdp?: ListingPageConfig;
  profile_page?: {
    creator?: { stats_visible_min_sold_items?: number; hours_live_visible_min_hours?: number };
  };
  rovanta?: {
    enabled_in_app?: boolean;
    enabled_for_all_sellers_by_default?: boolean;
    connect_ig_channels_only?: boolean;
    instagram_dm_check_enabled?: boolean;
    urls?: Record<string, string>;
  };
}
