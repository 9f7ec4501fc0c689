/*
 * Lists the feature gates as an object of names and derives from it the union type that accepts
 * only these.
 */
import { namedAfterThemselves } from './namedAfterThemselves';

export const StatsigGatesType = namedAfterThemselves(
  'categories_and_follow_sellers_in_sign_up_flow',
  'seller',
  'discovery_page_loaded',
  'search_button_pressed',
  'anonymous_user',
  'new_onboarding_flow',
  'new_onboarding_50_percent',
  'choose_categories_then_follow_sellers',
);
export type StatsigGate = keyof typeof StatsigGatesType;
