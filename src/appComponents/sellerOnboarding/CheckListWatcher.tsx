import { useEffect, useMemo } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useStore } from '@/appComponents/currentShow/useStore';
import { isStored } from '@/domain/basics/isStored';
import { isCreatorProfile } from '@/domain/profile/isCreatorProfile';
import type { Profile } from '@/domain/profile/Profile';
import type { CheckListConfig } from '@/domain/publicConfig/PublicConfig';
import { checkListSteps } from '@/domain/sellerOnboarding/checkListSteps';
import type { SellerOnboardingStep } from '@/domain/sellerOnboarding/SellerOnboardingStep';
import { isCheckListDue, kvrPayStanding, type SellerRecords } from '@/domain/sellerOnboarding/sellerStanding';
import { synthesizeCheckListConfig } from '@/domain/sellerOnboarding/synthesizeCheckListConfig';
import { useStableRef } from '@/services/observables/useStableRef';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';
import { knownDone, usePublishSellerOnboarding } from './SellerOnboardingContext';
import { sellerOnboardingDebug } from './sellerOnboardingDebug';
import { useSellerProgress } from './useSellerProgress';

const useSynthesizedCheckListConfig = (seller: SellerRecords) => {
  const isCreator = isCreatorProfile(seller.profile);
  const { isKvrPayEnabled, isKvrPayEnforced } = kvrPayStanding(seller, Date.now());
  const config = seller.publicConfig.seller_onboarding;
  return useMemo(
    () => synthesizeCheckListConfig({ isCreator, isKvrPayEnabled, isKvrPayEnforced }, config),
    [isCreator, isKvrPayEnabled, isKvrPayEnforced, config],
  );
};

/** While mounted, keeps `SellerOnboardingContext` enabled and its steps up to date. */
const DueCheckList = ({ seller, checkList }: { seller: SellerRecords; checkList: CheckListConfig }) => {
  const publish = usePublishSellerOnboarding();
  const steps$ = useStableRef(() => new BehaviorSubject<SellerOnboardingStep[]>([]));
  const progress = useSellerProgress(seller, checkList);
  const config = seller.publicConfig.seller_onboarding;

  // Must run before the effect that enables the context: a list without steps counts as completed.
  useEffect(() => {
    sellerOnboardingDebug('checkListConfig: %O', checkList);
    sellerOnboardingDebug('isStoreReelPending: ', progress.isStoreReelPending);
    steps$.next(checkListSteps(checkList, progress));
  }, [steps$, checkList, progress]);
  useEffect(() => {
    publish({
      enabled: true,
      steps$,
      config,
      synthesizedCheckListConfig: checkList,
      forceCompletionBeforeProceeding: checkList.force_completion_before_proceeding_in_app === true,
      sellerOnboardingCompleted: false,
      shouldPresent: true,
      isKnownDone: false,
    });
  }, [publish, steps$, config, checkList]);
  useEffect(() => () => publish(null), [publish]);
  return null;
};

const NothingDue = () => {
  const publish = usePublishSellerOnboarding();
  useEffect(() => {
    publish(knownDone);
    return () => publish(null);
  }, [publish]);
  return null;
};

const Decided = ({ seller }: { seller: SellerRecords }) => {
  const checkList = useSynthesizedCheckListConfig(seller);
  if (!isCheckListDue(seller, checkList, Date.now())) return <NothingDue />;
  return <DueCheckList seller={seller} checkList={checkList} />;
};

const CheckListWatcher = ({ profile }: { profile: Profile }) => {
  const privateProfile = useCurrentUserPrivateProfile();
  const readonlyProfile = useCurrentUserReadonlyProfile();
  const store = useStore(profile.id);
  const publicConfig = usePublicConfig();
  // For a moment after a change of user, the hooks still return the previous user's documents.
  const isOwn = <Document extends { id: string }>(document?: Document | null): document is Document =>
    document?.id === profile.id && isStored(document);
  if (!isOwn(privateProfile) || !isOwn(readonlyProfile) || !isOwn(store)) return <NothingDue />;
  return <Decided seller={{ profile, privateProfile, readonlyProfile, store, publicConfig }} />;
};
export default CheckListWatcher;
