import { hideComments, showCommentsAgain } from '@backend/handlers/comments/hideComments';
import type { Hub } from '@backend/hub/hub';
import { asapScheduler, observeOn } from 'rxjs';

const muted = /^(?<show>(?:liveStreams|upcomingShows)\/[^/]+)\/blocked\/(?<user>[^/]+)$/;

/** Hosts mute somebody by a document alone: what that person has said in the show goes with it. */
export const hideMutedComments = ({ documents }: Pick<Hub, 'documents'>) => {
  documents.commits$.pipe(observeOn(asapScheduler)).subscribe((paths) => {
    for (const path of paths) {
      const { show, user } = muted.exec(path)?.groups ?? {};
      if (!show || !user) continue;
      if (documents.has(path)) hideComments(documents, show, user);
      else showCommentsAgain(documents, show, user);
    }
  });
};
