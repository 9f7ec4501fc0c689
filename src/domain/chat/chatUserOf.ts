import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { ChatUser } from './ChatMessage';

export const chatUserOf = (profile: Profile): ChatUser => ({
  userId: profile.id,
  name: screenNameOrNicknameWithInitial(profile),
  avatar: profile.avatar ?? '',
});
