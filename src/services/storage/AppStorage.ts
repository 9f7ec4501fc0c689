import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  BehaviorSubject,
  concatMap,
  filter,
  map,
  type Observable,
  Subject,
  startWith,
  switchMap,
} from 'rxjs';
import { errorMessage } from '@/services/errors/errorMessage';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { showAlert } from '@/services/errors/showAlert';

/**
 * Use each name either with `behaviorSubject$` or with the other functions, not with both: only `behaviorSubject$`
 * stores values under the `scopedKey`.
 */
export const Key = {
  InvalidKey: '__invalid__',
  DailyLaunchCount: 'DailyLaunchCount',
  LaunchCount: 'LaunchCount',
  IndependentLaunchCount: 'IndependentLaunchCount',
  TurnOffPurchaseAnime: 'TurnOffPurchaseAnime',
  TurnOffLikingBolt: 'TurnOffLikingBolt',
  TurnOffComments: 'TurnOffComments',
  AgoraAINoiseReduction: 'AgoraAINoiseReduction',
  AgoraAutomaticFaceFocus: 'AgoraAutomaticFaceFocus',
  CampaignPersistent: 'com.kestrix.user.campaign_id',
  ShownGiftTutorial: 'live.kestrix.giftTutorial.shown',
  RecentMentioned: 'live.kestrix.recentMentions',
  LocalPurchasedSuccessCount: 'live.kestrix.local.purchase.success_count',
  PlayedIntroVideo: 'live.kestrix.played.introVideo',
  statsigInstallationUser: 'com.kestrix.statsig.installation.user',
  NewOnboardingProgress: 'onboarding.v2.progress',
  NewOnboardingHasCompletion: 'onboarding.v2.has_completion',
  AskedOnboardingSteps: 'onboarding.asked_steps',
  DiscoveryV2TopCategories: 'discovery-v2.top-categories',
  ShopFeaturedTags: 'shop.featured-tags',
  AndroidNotificationPermissionStatus: 'android.notification.permission.status',
  WalletSession: 'wallet.session',
  LocalBackendUser: 'local-backend-user',
  AnonymousVideoFeedsSessionId: 'anonymous.video.feeds.session.id',
  RestartedAtRest: 'restarted.at.rest',
} as const;

/** The `AsyncStorage` key under which `behaviorSubject$` stores the values of the subject `name`. */
export const scopedKey = (name: string) => `live.kestrix.app.${name}`;

/** A stored value that can't be parsed counts as missing. */
const parse = (text: string | null): unknown => {
  if (text === null) return null;
  try {
    return JSON.parse(text);
  } catch (failure) {
    onErrorIgnore(failure);
    return null;
  }
};

/** Undefined until the stored value has been read; null while there is none. */
export type PersistedSubject<T> = BehaviorSubject<T | null | undefined>;

const subjects = new Map<string, BehaviorSubject<unknown>>();

const load = async <T>(
  subject: PersistedSubject<T>,
  key: string,
  initial: T | null,
  onError?: (error: unknown) => T | null | undefined,
  reset?: boolean,
) => {
  try {
    const stored = await AsyncStorage.getItem(key);
    if (reset) subject.next(initial);
    else if (subject.value === undefined) subject.next((parse(stored) as T | null) ?? initial);
  } catch (error) {
    if (!onError) showAlert(errorMessage(error));
    subject.next(onError ? (onError(error) ?? null) : initial);
  }
};

const write = (key: string, value: unknown) =>
  (value === null || value === undefined
    ? AsyncStorage.removeItem(key)
    : AsyncStorage.setItem(key, JSON.stringify(value))
  ).catch(onErrorIgnore);

/** Returns the one subject of this name, which stores each of its values. With `reset` it ignores the stored value. */
const behaviorSubject$ = <T>(
  name: string,
  initial: T | null = null,
  onError?: (error: unknown) => T | null | undefined,
  reset?: boolean,
): PersistedSubject<T> => {
  const known = subjects.get(name);
  if (known) return known as PersistedSubject<T>;
  const subject: PersistedSubject<T> = new BehaviorSubject<T | null | undefined>(undefined);
  subjects.set(name, subject as BehaviorSubject<unknown>);
  const key = scopedKey(name);
  load(subject, key, initial, onError, reset).then(() =>
    subject.pipe(concatMap((value) => write(key, value))).subscribe(),
  );
  return subject;
};

const changedKeys$ = new Subject<string>();
const announce = (key: string) => () => changedKeys$.next(key);

const storeData = (key: string, text: string): Promise<void> =>
  AsyncStorage.setItem(key, text).then(announce(key), onErrorIgnore);
const removeData = (key: string): Promise<void> =>
  AsyncStorage.removeItem(key).then(announce(key), onErrorIgnore);
const getData = (key: string): Promise<string | null> =>
  AsyncStorage.getItem(key).catch((failure) => {
    onErrorIgnore(failure);
    return null;
  });
const getData$ = (key: string): Observable<string | null> =>
  changedKeys$.pipe(
    startWith(key),
    filter((changed) => changed === key),
    switchMap(() => getData(key)),
  );

const storeJSONData = (key: string, value: unknown) => storeData(key, JSON.stringify(value));
const getJSONData = async <T>(key: string) => parse(await getData(key)) as T | null;
const getJSONData$ = <T>(key: string) => getData$(key).pipe(map((text) => parse(text) as T | null));

const storeNumberData = (key: string, value: number) => storeData(key, String(value));
const getNumberData = async (key: string) => {
  const text = await getData(key);
  return text === null || Number.isNaN(Number(text)) ? undefined : Number(text);
};

const AppStorage = {
  behaviorSubject$,
  storeData,
  removeData,
  getData,
  getData$,
  storeJSONData,
  getJSONData,
  getJSONData$,
  storeNumberData,
  getNumberData,
};
export default AppStorage;
