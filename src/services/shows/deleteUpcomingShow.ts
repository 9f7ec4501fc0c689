import { upcomingShowDoc } from './showDocuments';

export const deleteUpcomingShow = (upcomingShowId: string) => upcomingShowDoc(upcomingShowId).delete();
