import { hideComments, showCommentsAgain } from '@backend/handlers/comments/hideComments';
import type { Hub } from '@backend/hub/hub';
import { asapScheduler, observeOn } from 'rxjs';

const muted = /^(?<show>(?:liveStreams|upcomingShows)\/[^/]+)\/blocked\/(?<user>[^/]+)$/;

/** Apps mute a user with a `blocked` document: while it exists, the user's comments in the show are hidden. */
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
