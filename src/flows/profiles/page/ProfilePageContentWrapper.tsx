import { useNavigation, useRoute } from '@react-navigation/native';
import { Suspense } from 'react';
import { type ProfileAddress, profileReferenceKey } from '@/appComponents/profileReference/ProfileReference';
import { LinkLoading } from '@/components/navigation/LinkLoading';
import type { ProfileRouteParams, RootNavigation } from '@/components/navigation/routes';
import { useStableRef } from '@/services/observables/useStableRef';
import { ProfilePageWrapper } from './ProfilePageWrapper';
import { ProfileReferenceResolver } from './ProfileReferenceResolver';
import { type NestedScreen, readLinkedScreen } from './readLinkedScreen';
import { readProfileParams } from './readProfileParams';
import { useProfileReferenceFromProps } from './useProfileReferenceFromProps';

/** A user's page, opened by any of its three kinds of URL. */
const ProfilePageContentWrapper = (props: ProfileRouteParams & ProfileAddress & NestedScreen) => {
  const reference = useProfileReferenceFromProps(props);
  const { key } = useRoute();
  const navigation = useNavigation<RootNavigation>();
  const link = useStableRef(() =>
    readLinkedScreen(props, navigation.getState().routes.find((route) => route.key === key)?.state),
  );
  const { initialTab = link.tab, ...params } = readProfileParams(props);
  return (
    <Suspense fallback={<LinkLoading />}>
      <ProfileReferenceResolver key={profileReferenceKey(reference)} reference={reference}>
        {() => (
          <ProfilePageWrapper
            {...params}
            reference={reference}
            params={link.query}
            embedded={link.query.embedded === 'true' || link.query.embedded === '1'}
            initialTab={initialTab}
          />
        )}
      </ProfileReferenceResolver>
    </Suspense>
  );
};
export default ProfilePageContentWrapper;
