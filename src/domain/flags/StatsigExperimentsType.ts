/*
 * Lists the names of the experiments once, for use both as values and as a type.
 * `namedAfterThemselves` keeps each name as a literal, so `StatsigExperiment` is the union of
 * exactly these names, and a misspelled one fails to compile where that type is expected.
 */
import { namedAfterThemselves } from './namedAfterThemselves';

export const StatsigExperimentsType = namedAfterThemselves(
  'anonymous_user_log_in_info_page_opened',
  'seller_profile_opened_by_seller',
  'anonymous_user_log_in_info_page_viewed',
  'app_opened',
  'search_page_viewed',
  'discovery_page_viewed',
  'referrals_page_viewed',
  'become_a_seller_button_pressed',
  'shipping_option_page_viewed',
  'show_info_page_viewed',
  'store_share_button_pressed',
  'store_info_page_viewed',
  'add_a_listing_button_pressed',
  'upcoming_show_add_to_watch_list_button_pressed',
  'live_show_share_button_pressed',
  'see_all_products_page_viewed',
  'apply_to_this_event_button_pressed',
  'buy_button_in_livestream_pressed',
  'gifting_select_viewer_page_viewed',
  'send_item_button_in_livestream_pressed',
  'promo_code_button_in_livestream_pressed',
  'sent_reviews_page_viewed',
);
export type StatsigExperiment = keyof typeof StatsigExperimentsType;
