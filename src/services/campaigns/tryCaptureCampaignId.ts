import { reportCampaignId } from './reportCampaignId';
import { savedCampaignId$ } from './savedCampaignId$';
import { utmParameters$ } from './utmParameters$';

/** Saves the campaign link and the UTM parameters that a URL contains, and executes the link. */
export const tryCaptureCampaignId = (url: string | null | undefined) => {
  const query = url?.match(/\?([^#]*)/)?.[1];
  if (!query) return;
  const parameters = new URLSearchParams(query);
  const single = (name: string) => {
    const [value, ...others] = parameters.getAll(name);
    return others.length ? undefined : value;
  };
  const linkId = single('c');
  if (linkId) {
    savedCampaignId$.next(linkId);
    void reportCampaignId(linkId);
  }
  if (!parameters.get('utm_campaign')) return;
  const names = [...new Set(parameters.keys())].filter((name) => name.startsWith('utm_'));
  utmParameters$.next(
    Object.fromEntries(
      names.flatMap((name) => {
        const value = single(name);
        return value === undefined ? [] : [[name, value]];
      }),
    ),
  );
};
