import { useOnPromise } from '@/components/actions/useOnPromise';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { getShowModeInfo, ShowMode } from '@/flows/golive/showMode/ShowMode';
import { useHasGone } from '@/services/async/useHasGone';
import { appEnvironment } from '@/services/environment';
import { showAlert } from '@/services/errors/showAlert';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { addOnce } from '@/services/rest/addOnce';
import { requireUserId } from '@/services/session/requireUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { userLiveStreamsQuery } from '@/services/shows/discoveryQueries';
import { createLiveStreamRequest, type GoLiveValues } from './createLiveStreamRequest';

/** Returns `create`, which creates the live show and replaces the form with the show's page. */
export const useCreateLiveStream = (values: GoLiveValues, addressId: string | undefined) => {
  const { livestreamsService } = useServiceFactory();
  const root = useRootNavigation();
  const device = useDeviceId();
  const userType = useCurrentUserProfile()?.userType;
  const hasGone = useHasGone();

  const { showMode } = values;
  const validateShippingMode = () => {
    if (showMode === ShowMode.Shipping || addressId) return true;
    void showAlert(`Pickup address is required to use ${getShowModeInfo(showMode).title} show mode`);
    return false;
  };
  const { loading, onPromise: create } = useOnPromise(async () => {
    if (!validateShippingMode()) return;
    const request = createLiveStreamRequest(values, {
      userType,
      device,
      versionTag: appEnvironment.version,
      addressId,
    });
    const uid = requireUserId();
    // `addOnce` needs a query that no page listens to. Pages listen to the seller's shows on all devices, so this query
    // also names the device.
    const showsOfThisKind = userLiveStreamsQuery(uid)
      .where('primary.device', '==', device)
      // Otherwise a practice show, created by a request whose response was lost, could be mistaken for the live show.
      .where('permission', '==', request.permission);
    const { made } = await addOnce(JSON.stringify([uid, request]), showsOfThisKind, () =>
      livestreamsService.liveStreamApiControllerCreateLiveStream({ createLiveStreamRequest: request }),
    );
    // If the seller has left the form meanwhile, don't navigate.
    if (!hasGone.current) root.replace('showcase', { urlCode: SpecialUrlCode.liveShow(made.id) });
  });
  return { validateShippingMode, create, loading };
};
