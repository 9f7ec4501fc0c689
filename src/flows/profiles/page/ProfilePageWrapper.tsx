import { useMemo } from 'react';
import { useSuppressLoginPresentation } from '@/appComponents/login/useSuppressLoginPresentation';
import type { ProfileReference } from '@/appComponents/profileReference/ProfileReference';
import { GlobalLoading } from '@/components/actions/GlobalLoading';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import type { ProfileRouteParams } from '@/components/navigation/routes';
import { AdaptiveSheet } from '@/components/sheets/AdaptiveSheet';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import type { ProfileContextValue } from '@/flows/profiles/context/ProfileContext';
import { useStableRef } from '@/services/observables/useStableRef';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { ProfileFloatingPreview } from './ProfileFloatingPreview';
import { ProfilePageContent } from './ProfilePageContent';
import { useInitialNavigateTarget } from './useInitialNavigateTarget';
import { useLoadProfile } from './useLoadProfile';
import { useLoadStore } from './useLoadStore';
import { useTrackProfilePageView } from './useTrackProfilePageView';

type ProfilePageWrapperProps = ProfileRouteParams &
  Pick<ProfileContextValue, 'params' | 'embedded'> & { reference: ProfileReference };

type Presentation = ProfileContextValue['presentationType'];

/** Loads a profile and shows it as a full page, as a side panel, or as a bottom sheet. */
export const ProfilePageWrapper = ({ reference, params, embedded, ...current }: ProfilePageWrapperProps) => {
  const opened = useStableRef(() => current);
  const { isMobile } = useResponsiveContext();
  const loaded = useLoadProfile(reference, opened.preview);
  // Don't ask for a buyer's store, which doesn't exist: without a connection, the page would wait for it.
  const store = useLoadStore(loaded && isSellerProfile(loaded) ? loaded.id : undefined, opened.preview);
  // The profile is loaded only once, but the store is updated live. Use the store's name, so that it changes together
  // with the bio.
  const storeFrontName = store?.name;
  const profile = useMemo(
    () => (loaded?.storeFrontName && storeFrontName ? { ...loaded, storeFrontName } : loaded),
    [loaded, storeFrontName],
  );
  useSuppressLoginPresentation('profile');
  useTrackProfilePageView(profile, { ...current, isPreview: Boolean(current.preview) });
  useInitialNavigateTarget(profile?.id, opened.initialNavigateTarget);
  if (!profile) return <GlobalLoading />;

  const presentationOf = (): Presentation => {
    if (current.preview || current.title) return 'screen';
    if (!isMobile && !embedded && !featureFlags.fullPageProfile) return 'aside';
    return current.mobilePresentation === 'bottomSheet' ? 'bottomSheet' : 'screen';
  };
  const presentationType = presentationOf();
  const { source, sourceShow, preview, title, initialTab, initialNavigateTarget } = opened;
  const floatingPreview = (
    <ProfileFloatingPreview
      {...{ profile, store, sourceShow, initialNavigateTarget }}
      hideFloatingCanvas={opened.hideFloatingCanvas}
      isShowCaseFocused={current.isShowCaseFocused}
    />
  );
  // Inside a sheet the floating preview would be clipped, and dragging it would drag the sheet.
  const isOutside = presentationType === 'bottomSheet';
  const page = (
    <ProfilePageContent
      {...{ source, sourceShow, preview, title, initialTab, initialNavigateTarget }}
      {...{ profile, store, params, embedded, presentationType }}
    >
      {!isOutside && floatingPreview}
    </ProfilePageContent>
  );
  const form = presentationType === 'aside' ? 'aside' : 'page';
  return (
    <>
      {current.mobilePresentation === 'bottomSheet' ? (
        <AdaptiveSheet dismissible isSheet={isOutside} wide={{ form }}>
          {page}
        </AdaptiveSheet>
      ) : (
        <ModalWrapper dismissible form={form}>
          {page}
        </ModalWrapper>
      )}
      {isOutside && floatingPreview}
    </>
  );
};
