import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { mayReadDocument, showDocument } from '@backend/accessRules';
import { createHub } from '@backend/hub/hub';
import { readField } from '@/wire/documents';
import { type Fields, isMap, type Timestamp } from '@/wire/values';
import { seedMarket } from './index';

const now = Date.UTC(2031, 4, 6, 15);
const market = createHub();
const { documents, accounts } = market;
beforeAll(() => seedMarket(market, { mediaUrl: 'http://market.test/media', now }));

const listed = (collection: string) =>
  documents.list(collection).map(({ id, data }) => ({ id, ...data }) as Fields & { id: string });
const everywhere = (value: unknown, visit: (name: string, value: unknown) => void, name = '') => {
  visit(name, value);
  if (Array.isArray(value)) for (const item of value) everywhere(item, visit, name);
  if (isMap(value)) for (const [field, inner] of Object.entries(value)) everywhere(inner, visit, field);
};
const seeded = () => Object.entries((market.save() as { documents: Record<string, Fields> }).documents);

test('every seeded image and video file exists, and every reference points to a seeded document', () => {
  const homes: Record<string, string> = {
    userId: 'profiles',
    storeId: 'stores',
    categoryId: 'categories',
    eventId: 'showEvents',
    liveStreamId: 'liveStreams',
    upcomingShowId: 'upcomingShows',
  };
  const lost: string[] = [];
  for (const [path, data] of seeded())
    everywhere(data, (name, value) => {
      if (typeof value !== 'string') return;
      const home = homes[name];
      if (home && !documents.has(`${home}/${value}`)) lost.push(`${path}: ${name} ${value}`);
      const [, file = ''] = /^http:\/\/market\.test\/media\/([^#]+)/.exec(value) ?? [];
      if (file && !existsSync(join(__dirname, 'media', file))) lost.push(`${path}: ${name} ${file}`);
    });
  expect(lost).toEqual([]);
});

test('every seeded live show has a host, comments from several users and products', () => {
  const onAir = documents.list('liveStreams', { where: [['primary.status.finished', '==', false]] });
  expect(onAir.length).toBeGreaterThanOrEqual(6);
  for (const { id, data } of onAir) {
    const seller = String(readField(data, 'primary.userId'));
    expect(documents.get(`stores/${seller}`)).toMatchObject({ liveStreamId: id, liveStream: { id } });
    expect(accounts.get(seller)).toMatchObject({ claims: { roles: expect.arrayContaining(['seller']) } });
    expect(readField(data, 'primary.device')).toMatch(/^demo-/);
    expect(listed(`liveStreams/${id}/listings`).length).toBeGreaterThan(2);
    const comments = listed(`liveStreams/${id}/comments`);
    expect(new Set(comments.map(({ userId }) => userId)).size).toBeGreaterThan(2);
    const started = (data.startedAt as Timestamp).toMillis();
    for (const { createdAt } of comments) {
      expect((createdAt as Timestamp).toMillis()).toBeGreaterThan(started);
      expect((createdAt as Timestamp).toMillis()).toBeLessThan(now);
    }
  }
});

test('seeded users have unique phone numbers and usernames, and correct follower counts', () => {
  const people = listed('profiles');
  const phones = people.map(({ id }) => accounts.get(id)?.phoneNumber);
  expect(new Set(phones).size).toBe(people.length);
  expect(new Set(people.map(({ username }) => username)).size).toBe(people.length);

  const followings = people.flatMap(({ id }) => listed(`profiles/${id}/followings`));
  for (const { id } of people) {
    expect(documents.get(`userStats/${id}`)).toMatchObject({
      followerCount: followings.filter((followed) => followed.id === id).length,
      followingCount: listed(`profiles/${id}/followings`).length,
    });
    expect(documents.has(`privateProfiles/${id}`)).toBe(true);
  }
  expect(followings.every(({ id }) => documents.has(`profiles/${id}`))).toBe(true);
});

test('a seeded listing with variants has price and stock only in its variants', () => {
  const listings = listed('stores').flatMap(({ id }) => listed(`stores/${id}/publicListings`));
  expect(listings.length).toBeGreaterThanOrEqual(80);
  for (const { variants, price, discountPrice, quantity } of listings) {
    const parts = (variants as Fields[] | undefined) ?? [{ price, discountPrice, quantity }];
    if (variants) expect([price, discountPrice, quantity]).toEqual([-1, undefined, undefined]);
    for (const part of parts) {
      expect(part.quantity).toBeGreaterThanOrEqual(0);
      expect(part.price).toBeGreaterThan(Number(part.discountPrice ?? 0));
    }
  }
});

test('each upvote of a seeded comment belongs to an existing user other than the author', () => {
  const upvoted = seeded().filter(([path, { upvoteCount }]) => path.includes('/comments/') && upvoteCount);
  expect(upvoted).not.toEqual([]);
  for (const [path, { upvoteCount, userId }] of upvoted) {
    const others = listed(`${path}/upvoters`).filter(
      ({ id }) => id !== userId && documents.has(`profiles/${id}`),
    );
    expect([path, others.length]).toEqual([path, upvoteCount]);
  }
});

test('the seeded public documents contain no phone numbers or email addresses', () => {
  const told: string[] = [];
  for (const [path, data] of seeded())
    if (mayReadDocument(null, path, data, documents))
      everywhere(showDocument(null, path, data), (name, value) => {
        if (/phone|e-?mail/i.test(name) && typeof value === 'string' && value) told.push(`${path}: ${name}`);
      });
  expect(told).toEqual([]);
});
