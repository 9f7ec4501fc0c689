import { openWebPage } from '@/components/platform/openWebPage';
import { Notification } from '@/components/snackbar/Notification';
import { presentSnackbar } from '@/components/snackbar/presentSnackbar';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { whatsNewLink } from '@/services/updates/whatsNewLink';

const openWhatsNew = async () => {
  await openWebPage(whatsNewLink, { width: 1024, height: 700 });
  AnalyticEvents.default.whatsNewPageViewed();
};

/** Times are in milliseconds. */
export const presentNewVersion = (options = { delay: 1000, dismiss: 10_000 }) =>
  presentSnackbar({
    ...options,
    children: (
      <Notification
        {...options}
        title="Latest Updates"
        closable
        actions={[{ title: "See What's new?", onPress: () => void openWhatsNew().catch(onErrorAlert) }]}
      />
    ),
  });
