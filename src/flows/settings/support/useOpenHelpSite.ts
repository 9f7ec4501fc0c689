import type { EmbeddedWebViewProps } from '@/components/platform/EmbeddedWebView';
import { openWebPage } from '@/components/platform/openWebPage';
import { useSettingsNavigation } from '@/flows/settings/useSettingsNavigation';
import { isWeb } from '@/services/environment';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

/** Opens a page of a help site: in a browser beside the app, on phones inside the settings. */
export const useOpenHelpSite = () => {
  const { push } = useSettingsNavigation();
  return (page: EmbeddedWebViewProps, onOpenedInBrowser?: () => void) => {
    if (isWeb) openWebPage(page.uri).then(onOpenedInBrowser, onErrorAlert);
    else push('_embeddedWebviewPage', page);
  };
};
