import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { savedCampaignId$ } from './savedCampaignId$';

/** The saved campaign link's id and its setter. */
export const useCurrentShareLink = () => useBehaviorSubject(savedCampaignId$);
