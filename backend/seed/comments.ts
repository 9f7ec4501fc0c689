import { MINUTE, type Seeding } from './seeding';

/** Show, who speaks, and what they say, oldest first. */
const comments: [show: string, user: string, content: string][] = [
  ['kiln-opening', 'cardharbor', 'That blue one at the back, wow'],
  ['kiln-opening', 'mossandclay', 'It is called Harbor Fog. Two left!'],
  ['friday-drop', 'mossandclay', 'Do these run narrow?'],
  ['friday-drop', 'courtsidekicks', 'True to size, promise. Half a size up for thick socks.'],
  ['ember-night', 'courtsidekicks', 'Here for the drake'],
  ['ember-night', 'cardharbor', 'Eleven packs in and still no drake. It is coming!'],
];

export const seedComments = ({ documents, at, profile }: Seeding) => {
  comments.forEach(([show, userId, content], i) => {
    documents.set(`liveStreams/${show}/comments/comment-${i}`, {
      type: 'comment',
      content,
      userId,
      profile: profile(userId),
      visibility: 'all',
      createdAt: at((i - comments.length) * MINUTE),
    });
  });
};
