import { reportCampaignId } from './reportCampaignId';

export const useReportCampaignId = () => reportCampaignId;
