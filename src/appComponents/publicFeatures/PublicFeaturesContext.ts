import { createContext } from 'react';
import { BehaviorSubject } from 'rxjs';
import { kDefaultUserPublicFeatures, type UserPublicFeatures } from './kDefaultUserPublicFeatures';

interface PublicFeaturesContextValue {
  features$: BehaviorSubject<UserPublicFeatures>;
}

/** What the seller around the caller lets the app show. */
export const PublicFeaturesContext = createContext<PublicFeaturesContextValue>({
  features$: new BehaviorSubject(kDefaultUserPublicFeatures),
});
