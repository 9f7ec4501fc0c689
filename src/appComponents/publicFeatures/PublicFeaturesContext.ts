import { createContext } from 'react';
import { BehaviorSubject } from 'rxjs';
import { kDefaultUserPublicFeatures, type UserPublicFeatures } from './kDefaultUserPublicFeatures';

interface PublicFeaturesContextValue {
  features$: BehaviorSubject<UserPublicFeatures>;
}

/** The public features of the seller whose page surrounds the caller. */
export const PublicFeaturesContext = createContext<PublicFeaturesContextValue>({
  features$: new BehaviorSubject(kDefaultUserPublicFeatures),
});
