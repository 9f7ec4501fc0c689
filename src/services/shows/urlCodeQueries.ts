import type { Profile } from '@/domain/profile/Profile';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { cloud } from '@/services/cloud';

const profiles = () => cloud.firestore().collection<Profile>('profiles');

/** Sellers' codes are stored in lower case, events' codes as they were typed. */
export const profileCodeQuery = (code: string) =>
  profiles().where('urlCode', '==', code.toLowerCase()).limit(1);
export const profileUsernameQuery = (username: string) =>
  profiles().where('username', '==', username).limit(1);
export const eventShowCodeQuery = (code: string) =>
  cloud.firestore().collection<ShowEvent>('showEvents').where('urlCode', '==', code).limit(1);
