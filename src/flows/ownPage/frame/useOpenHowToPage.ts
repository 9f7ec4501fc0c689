/*
 * Gives the how-to button its press handler, which opens the same address in a web page or inside
 * the app, depending on the platform.
 */
import { Platform } from 'react-native';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { openWebPage } from '@/components/platform/openWebPage';
import { kStorefrontHowToUrl } from '@/domain/constants';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

export const useOpenHowToPage = () => {
  const navigation = useAppModalNavigation();
  return usePersistFn(() => {
    // The web counts the view once the page has opened, and a failure of either step ends in the
    // alert. Elsewhere the pushed page is given a callback for the count instead.
    if (Platform.OS === 'web')
      openWebPage(kStorefrontHowToUrl)
        .then(() => AnalyticEvents.default.faqsPageViewed())
        .catch(onErrorAlert);
    else
      navigation.push('_embeddedWebviewPage', {
        uri: kStorefrontHowToUrl,
        title: 'FAQs',
        onPageViewed: (events) => events.faqsPageViewed(),
      });
  });
};
