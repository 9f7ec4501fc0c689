import type { EmbeddedWebViewProps } from '@/components/platform/EmbeddedWebView';
import { openWebPage } from '@/components/platform/openWebPage';
import { useSettingsNavigation } from '@/flows/settings/useSettingsNavigation';
import { isWeb } from '@/services/environment';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

/** Returns a function that opens a help page: in browsers in a new tab, in the phone app inside the settings. */
export const useOpenHelpSite = () => {
  const { push } = useSettingsNavigation();
  return (page: EmbeddedWebViewProps, onOpenedInBrowser?: () => void) => {
    if (isWeb) openWebPage(page.uri).then(onOpenedInBrowser, onErrorAlert);
    else push('_embeddedWebviewPage', page);
  };
};
