import { type ReactNode, useEffect } from 'react';
import type { ProfileReference } from '@/appComponents/profileReference/ProfileReference';
import { useProfileFromReference } from '@/appComponents/profileReference/useProfileFromReference';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useNavBack } from '@/components/navigation/useNavBack';
import type { Profile } from '@/domain/profile/Profile';
import { useHasGone } from '@/services/async/useHasGone';
import { usePersistFn } from '@/services/async/usePersistFn';
import { alertResourceGone } from '@/services/errors/alertResourceGone';
import { showAlert } from '@/services/errors/showAlert';
import { useStableRef } from '@/services/observables/useStableRef';
import { profileDebug } from './profileDebug';
import { resolveUrlCodeAsync } from './resolveUrlCodeAsync';

const SHOW_DELAY = 1000;
const UNAVAILABLE = 'Oops! The resource you are trying to access is temporarily unavailable. ';

interface ProfileReferenceResolverProps {
  reference: ProfileReference;
  children: (profile: Profile) => ReactNode;
}

/**
 * For a URL that matches no profile: opens the show case of the event with this code, if there is one, or goes home.
 */
const useRedirect = (reference: ProfileReference) => {
  const navigation = useAppModalNavigation();
  const closePage = useNavBack();
  const hasGone = useHasGone();
  // `replace` would replace the page in front, which the user may have opened since.
  const goHome = () => (navigation.isFocused() ? navigation.replace('home') : closePage());
  return usePersistFn(async () => {
    const code = reference.type === 'sellerUrlCode' ? reference.sellerUrlCode : undefined;
    if (code !== undefined)
      profileDebug('url code "%s" is not resolved to seller profile, continue resolving ... ', code);
    try {
      const owner = code === undefined ? undefined : await resolveUrlCodeAsync(code);
      if (hasGone.current) return;
      if (owner) {
        profileDebug('url code "%s" is resolved to %O', code, owner);
        goHome();
        setTimeout(() => navigation.push('showcase', { urlCode: owner.urlCode }), SHOW_DELAY);
        return;
      }
      // biome-ignore lint/suspicious/noConsole: tells developers which link is dead
      if (code !== undefined) console.error(`url code "${code}" is not resolved to anything`);
      alertResourceGone();
      goHome();
    } catch {
      if (hasGone.current) return;
      goHome();
      void showAlert(UNAVAILABLE);
    }
  });
};

/** Renders the profile that a URL refers to, as it was when the page opened. */
export const ProfileReferenceResolver = ({ reference, children }: ProfileReferenceResolverProps) => {
  const found = useProfileFromReference(reference);
  const profile = useStableRef(() => found);
  const redirect = useRedirect(reference);
  useEffect(() => {
    if (!profile) void redirect();
  }, [profile, redirect]);
  return profile && children(profile);
};
