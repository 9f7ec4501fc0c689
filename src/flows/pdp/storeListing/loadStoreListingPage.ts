import { startStep } from './startStep';

export const loadStoreListingPage = () =>
  import('./StoreListingDetailPageContent').finally(startStep('load store listing chunk code'));
