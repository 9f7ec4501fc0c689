import { eventShowCodeQuery } from '@/services/shows/urlCodeQueries';
import { profileDebug } from './profileDebug';

interface UrlCodeOwner {
  type: 'event';
  eventId: string;
  urlCode: string;
}
interface UrlCodeResolver {
  resolveAsync(urlCode: string): Promise<UrlCodeOwner | undefined>;
}

export class EventUrlCodeResolver implements UrlCodeResolver {
  async resolveAsync(urlCode: string): Promise<UrlCodeOwner | undefined> {
    const [event] = (await eventShowCodeQuery(urlCode).get()).docs;
    return event && { type: 'event', eventId: event.id, urlCode };
  }
}

const resolvers: UrlCodeResolver[] = [new EventUrlCodeResolver()];

/** Finds what a URL code stands for, if not for a seller. Throws if nothing is found and one of the lookups failed. */
export const resolveUrlCodeAsync = async (urlCode: string) => {
  const failures: unknown[] = [];
  for (const resolver of resolvers) {
    try {
      const owner = await resolver.resolveAsync(urlCode);
      if (owner) return owner;
    } catch (failure) {
      profileDebug.error('%s', failure);
      failures.push(failure);
    }
  }
  if (failures.length) throw failures[0];
};
