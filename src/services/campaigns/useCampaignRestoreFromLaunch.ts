import { useEffect } from 'react';
import { currentUserId } from '@/services/session/currentUserId';
import { clearSavedCampaignId } from './clearSavedCampaignId';
import { getSavedShareLinkId } from './getSavedShareLinkId';
import { reportCampaignId } from './reportCampaignId';

/** Reports the link of an earlier visit once its user is signed in. The main page does it, once. */
export const useCampaignRestoreFromLaunch = () => {
  useEffect(() => {
    if (!currentUserId()) return;
    getSavedShareLinkId().then((linkId) => {
      if (!linkId) return;
      clearSavedCampaignId();
      reportCampaignId(linkId);
    });
  }, []);
};
