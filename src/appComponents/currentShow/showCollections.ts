import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { ShowComment } from '@/domain/show/ShowComment';
import { showInfo } from '@/domain/show/showInfo';
import { cloud } from '@/services/cloud';

const collections = {
  liveShow: 'liveStreams',
  replay: 'liveStreams',
  upcomingShow: 'upcomingShows',
  event: 'showEvents',
  promotion: 'appGlobal',
  seller: 'stores',
} as const;

const documentOf = (show: CurrentShow) =>
  cloud.firestore().collection(collections[show.type]).doc(showInfo(show).identifier);

export const commentCollectionRef = (show: CurrentShow) =>
  documentOf(show).collection<ShowComment>('comments');
export const blockedUserCollectionRef = (show: CurrentShow, uid: string) =>
  documentOf(show).collection('blocked').doc(uid);
