import { useEffect } from 'react';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { currentUserId } from '@/services/session/currentUserId';

const reportPageView = (show: CurrentShow, events: AnalyticEvents) => {
  if (!showInfo(show).exists) return;
  const isOwn = CurrentShow.getSeller(show)?.id === currentUserId();
  switch (show.type) {
    case 'liveShow':
      events.liveShowPageViewed();
      if (isOwn) events.sellerLiveShowPageViewed();
      return;
    case 'upcomingShow':
      events.upcomingShowPageViewed();
      if (isOwn) events.sellerUpcomingShowPageViewed();
      return;
    case 'promotion':
      return events.featuredShowPageViewed();
    case 'event':
      return events.eventShowPageViewed();
  }
};

/** Reports a page view of the show with which the room opened. Later changes of the show don't count as new visits. */
export const useReportShowOpened = (show: CurrentShow) => {
  usePageViewTracking((events) => reportPageView(show, events));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each room
  useEffect(() => OnboardingStateManager.shared.showCaseLoaded(show), []);
};
