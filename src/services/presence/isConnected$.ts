import { Observable } from 'rxjs';
import { cloud, type TreeSnapshot } from '@/services/cloud';

/** Whether the realtime database can be reached. */
export const isConnected$ = new Observable<boolean>((subscriber) => {
  const state = cloud.database().ref('.info/connected');
  const listener = (snapshot: TreeSnapshot) => subscriber.next(snapshot.val() === true);
  state.on('value', listener);
  return () => state.off('value', listener);
});
