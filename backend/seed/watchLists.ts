import { HOUR, type Seeding } from './seeding';

const watchLists: Record<string, string> = {
  ada: 'glow-evening first-lines tea-tasting',
  marcus: 'vinyl-supper tiny-screens',
  wren: 'barnaby-and-friends whistle-workshop',
  june: 'glow-evening glaze-your-own tea-tasting',
};

export const seedWatchLists = ({ documents, at }: Seeding) => {
  for (const [uid, shows] of Object.entries(watchLists))
    for (const id of shows.split(' '))
      documents.set(`privateProfiles/${uid}/watchLists/${id}`, {
        upcomingShow: { ...documents.get(`upcomingShows/${id}`), id },
        createdAt: at(-HOUR),
      });
};
