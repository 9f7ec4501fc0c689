import { createContext, type PropsWithChildren } from 'react';
import { useAmIBlocked } from './useAmIBlocked';
import { useFollowFn } from './useFollowFn';
import { useIsFollowing } from './useIsFollowing';
import { useIsInWatchList } from './useIsInWatchList';
import { useOpenShow } from './useOpenShow';
import { useUnfollowFn } from './useUnfollowFn';
import { addToWatchList, removeFromWatchList } from './watchList';

/** Hooks and actions for users and shows, which screens all over the app need. */
export const api = {
  useIsFollowing,
  useAmIBlocked,
  useFollowFn,
  useUnfollowFn,
  useIsInWatchList,
  addToWatchList,
  removeFromWatchList,
  useOpenShow,
};

export const CommonAPIProviderContext = createContext(api);

export const CommonAPIProvider = ({ children }: PropsWithChildren) => (
  <CommonAPIProviderContext value={api}>{children}</CommonAPIProviderContext>
);
