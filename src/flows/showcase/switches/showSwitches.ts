import { usePersistFn } from '@/services/async/usePersistFn';
import { useObservable } from '@/services/observables/useObservable';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { asyncStorageSwapJSONData } from './asyncStorageSwapJSONData';

type Switches = Record<string, boolean>;

const none: Switches = {};

/** An on/off setting of the viewer for one show, stored on this device. */
const useShowSwitch = (name: keyof typeof Key, showId: string) => {
  const switches = useObservable(
    () => AppStorage.getJSONData$<Switches>(Key[name]),
    `ShowControlsSettingsPageContent-${name}`,
    none,
  );
  const set = usePersistFn((isOn: boolean) =>
    asyncStorageSwapJSONData<Switches>(Key[name], (stored) => ({ ...stored, [showId]: isOn })),
  );
  return [switches?.[showId] ?? false, set] as const;
};

export const useTurnOffComments = (showId: string) => useShowSwitch('TurnOffComments', showId);
export const useTurnOffLikingBolt = (showId: string) => useShowSwitch('TurnOffLikingBolt', showId);
export const useTurnOffPurchaseAnime = (showId: string) => useShowSwitch('TurnOffPurchaseAnime', showId);
