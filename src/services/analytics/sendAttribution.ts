import AsyncStorage from '@react-native-async-storage/async-storage';
import { randomUUID } from 'expo-crypto';
import { firstValueFrom } from 'rxjs';
import { utmParameters$ } from '@/services/campaigns/utmParameters$';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { config, isWeb } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { deviceId$ } from '@/services/identity/deviceId$';
import { SESSION_KEY } from '@/services/identity/getSessionId';
import { screens } from '@/services/linking/screens';
import { currentUserId } from '@/services/session/currentUserId';

const isSilent = safeMarkDevFlag(false);

/** Where in the app something happened. */
export interface Place {
  /** The names of the focused routes, as in "home/discovery". */
  route: string;
  /** The page's URL without the host. */
  path: string;
}
interface AttributionEvent extends Place {
  type: string;
  content?: string;
  context?: object;
}

/** Drops the query if it contains serialized records, which say nothing about the page. */
const withoutRecords = (path: string) => {
  const [address = '', ...query] = path.split('?');
  const text = query.join('?');
  return text.includes('%5B') && text.includes('%5D') ? address : path;
};
const urlOf = (path: string) => {
  const shown = withoutRecords(path);
  return isWeb ? config.url + shown : `${config.scheme}://${shown.slice(1) || 'home'}`;
};

let visitorSessionId: string | undefined;
/** A visitor's session id is never stored: the next sign-in would mistake it for a session that has already begun. */
const sessionId = async () => {
  visitorSessionId ??= randomUUID();
  return (await AsyncStorage.getItem(SESSION_KEY)) ?? visitorSessionId;
};

const send = async ({ type, route, path, content, context }: AttributionEvent) => {
  const { utm_source, utm_medium, utm_campaign, utm_term } = utmParameters$.value;
  const deviceId = await firstValueFrom(deviceId$);
  const event = {
    utm_source: utm_source || 'internal',
    utm_medium: utm_medium || 'organic',
    utm_campaign: utm_campaign || randomUUID(),
    utm_term: utm_term || 'organic',
    utm_content: content ?? type.toLowerCase(),
    event_timestamp: Date.now(),
    customer_id: 'zezozoredaz',
    session_id: deviceId,
    context: {
      event_type: type,
      session_id: deviceId,
      kvr_user_id: currentUserId(),
      kvr_session_id: await sessionId(),
      route: `/${route}`,
      url: urlOf(path),
      ...context,
    },
  };
  await fetch(config.zqEventTrackingEndpoint, {
    method: 'PUT',
    headers: { 'content-type': 'application/json; charset=UTF-8' },
    body: JSON.stringify(event),
  });
};

/** Reports to the partner firm where visitors come from and what they do. Never throws or blocks. */
export const sendAttribution = (event: AttributionEvent) => {
  if (!isSilent && config.zqEventTrackingEndpoint) send(event).catch(onErrorIgnore);
};

const pagesWithPagesOfTheirOwn = new Set(
  Object.entries(screens).flatMap(([name, screen]) =>
    typeof screen === 'object' && 'screens' in screen ? [name] : [],
  ),
);
/** Whether `route` doesn't name the inner page yet, as while its parent opens. The view is reported once it does. */
const isUnnamed = (route: string) =>
  pagesWithPagesOfTheirOwn.has(route) || /^(sellerProfile|userProfile|profile)\/home(.*\/home)?$/.test(route);

export const sendPageView = (place: Place) => {
  if (!isUnnamed(place.route)) sendAttribution({ ...place, type: 'PAGE_VIEW', content: 'navigation' });
};
