/*
 * Tells for each Statsig experiment which parameter holds its value and in which states of the
 * client it may be read. The keys come from `StatsigExperimentsType`, and the states from
 * `StatsigState`.
 */
import type { StatsigExperiment } from './StatsigExperimentsType';
import type { StatsigState } from './StatsigState';

interface ExperimentReading {
  /** The parameter that carries the experiment's value. */
  parameter: string;
  /** The client's states in which the experiment can be read. By default, any state after the flags have loaded. */
  state?: readonly StatsigState[];
}

/**
 * The `Record` type demands an entry for every experiment, so a name added to the list doesn't
 * compile until its parameter is given here. The two entries for anonymous users are limited to
 * 'InitializationFinish', when the flags are those of the device; after 'UpdateUserFinish' they
 * belong to a signed-in user. `app_opened` names no state, so it can be read in both.
 */
export const StatsigExperiments: Record<StatsigExperiment, ExperimentReading> = {
  anonymous_user_log_in_info_page_opened: { parameter: 'Log In Page', state: ['InitializationFinish'] },
  seller_profile_opened_by_seller: { parameter: 'Seller Group' },
  anonymous_user_log_in_info_page_viewed: { parameter: 'Log In Info Page', state: ['InitializationFinish'] },
  app_opened: { parameter: 'Group' },
  search_page_viewed: { parameter: 'Search Page' },
  discovery_page_viewed: { parameter: 'Discovery Page' },
  referrals_page_viewed: { parameter: 'Referrals Page' },
  become_a_seller_button_pressed: { parameter: 'Seller Application' },
  shipping_option_page_viewed: { parameter: 'Shipping' },
  show_info_page_viewed: { parameter: 'Show Info' },
  store_share_button_pressed: { parameter: 'Store Share' },
  store_info_page_viewed: { parameter: 'Store Info' },
  add_a_listing_button_pressed: { parameter: 'Add Product' },
  upcoming_show_add_to_watch_list_button_pressed: { parameter: 'Upcoming Show Added' },
  live_show_share_button_pressed: { parameter: 'Live Show Share' },
  see_all_products_page_viewed: { parameter: 'See All Products' },
  apply_to_this_event_button_pressed: { parameter: 'Event Application' },
  buy_button_in_livestream_pressed: { parameter: 'Buy' },
  gifting_select_viewer_page_viewed: { parameter: 'Gifting' },
  send_item_button_in_livestream_pressed: { parameter: 'Send Item' },
  promo_code_button_in_livestream_pressed: { parameter: 'Promo' },
  sent_reviews_page_viewed: { parameter: 'Reviews' },
};
