import AppStorage, { Key } from '@/services/storage/AppStorage';

const DAY = 24 * 60 * 60 * 1000;
const nameOf = (uid: string, screen: string) => `${uid}/${screen}`;

/** When each screen was last due for each user, within the last 24 hours. */
const readMoments = async () => {
  const stored = await AppStorage.getJSONData<Record<string, number>>(Key.AskedOnboardingSteps);
  return Object.fromEntries(Object.entries(stored ?? {}).filter(([, at]) => at > Date.now() - DAY));
};

/** Remembers for a day what this user was asked on this device: neither a reload nor a logout forgets it. */
export const rememberAsked = async (uid: string, screens: string[]) => {
  const asked = Object.fromEntries(screens.map((screen) => [nameOf(uid, screen), Date.now()]));
  await AppStorage.storeJSONData(Key.AskedOnboardingSteps, { ...(await readMoments()), ...asked });
};

export const wasAsked = async (uid: string, screen: string) => nameOf(uid, screen) in (await readMoments());
