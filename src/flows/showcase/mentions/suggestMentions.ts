import {
  catchError,
  concat,
  distinctUntilChanged,
  EMPTY,
  map,
  type Observable,
  of,
  scan,
  switchMap,
  timer,
} from 'rxjs';
import { mentionRegex } from '@/flows/showcase/comments/mentionRegex';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { MentionSuggestion } from './MentionSuggestion';

interface Sources {
  /** The comment as it is being written. */
  text$: Observable<string>;
  /** The users whom the viewer has mentioned lately. */
  recent: () => MentionSuggestion[];
  /** The authors of the newest comments. */
  authors: () => MentionSuggestion[];
  search: (query: string) => Promise<MentionSuggestion[]>;
}
interface Writing {
  token?: string;
  authors: MentionSuggestion[];
}

/** How long the user must stop typing before the server is asked, in ms. */
const QUIET = 500;

const onceEach = (people: MentionSuggestion[]) =>
  people.filter(({ userId }, i) => people.findIndex((other) => other.userId === userId) === i);
const isCalled =
  (query: string) =>
  ({ username, firstName, lastName }: MentionSuggestion) =>
    [username, firstName, lastName].some((name) => name?.toLowerCase().includes(query));

/** Emits the users who match the "@…" at the end of the text, the likeliest first. */
export const suggestMentions = ({ text$, recent, authors, search }: Sources) =>
  text$.pipe(
    map((text) => mentionRegex.exec(text)?.[0]),
    distinctUntilChanged(),
    scan(
      (before: Writing, token): Writing => ({
        token,
        authors: token && !before.token ? authors() : before.authors,
      }),
      { authors: [] },
    ),
    switchMap((writing): Observable<MentionSuggestion[]> => {
      if (!writing.token) return of([]);
      const known = onceEach([...recent(), ...writing.authors]).map(
        (person): MentionSuggestion => ({
          ...person,
          mentionType: 'recentlyMentioned',
        }),
      );
      const query = writing.token.slice(1).toLowerCase();
      if (!query) return of(known);
      const matches = known.filter(isCalled(query));
      const found$ = timer(QUIET).pipe(
        switchMap(() => search(query)),
        map((found) => onceEach([...found, ...matches])),
        catchError((failure) => {
          onErrorIgnore(failure);
          return EMPTY;
        }),
      );
      return concat(of(matches), found$);
    }),
  );
