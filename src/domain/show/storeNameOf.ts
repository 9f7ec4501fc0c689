import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { CurrentShow } from './CurrentShow';
import { showInfo } from './showInfo';

/** The name of the show's store, or else of its host. Shows without a host, such as events, have only a title. */
export const storeNameOf = (show: CurrentShow) => {
  const { seller, title } = showInfo(show);
  return (seller && screenNameOrNicknameWithInitial(seller)) || title;
};
