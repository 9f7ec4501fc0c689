import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import AppStorage, { Key } from '@/services/storage/AppStorage';

const shownTutorial$ = () => AppStorage.behaviorSubject$<boolean>(Key.ShownGiftTutorial);

/** With the flag `enableGiftingTutorial`, the first press opens the gifting tutorial instead of sending a gift. */
export const useWiredGiftingButtonProps = (onGift: () => Promise<unknown>) => {
  const [hasShown, setHasShown] = useBehaviorSubject(shownTutorial$());
  const navigation = useRootNavigation();
  const onSendGift = usePersistFn(async () => {
    const isFirst = !hasShown;
    if (isFirst) setHasShown(true);
    if (!isFirst || !featureFlags.enableGiftingTutorial) return onGift();
    navigation.push('_tutorials', { video: 'gifting' });
  });
  return { highlight: !hasShown, onSendGift };
};
