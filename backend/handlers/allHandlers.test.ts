import { readdirSync, readFileSync } from 'node:fs';
import { allHandlers } from './allHandlers';

const operationName = /\b[a-z]\w*Controller[A-Z]\w*/g;
const namesIn = (folder: string, isRead: (file: string) => boolean) =>
  new Set(
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.') && isRead(file))
      .flatMap((file) => readFileSync(`${folder}/${file}`, 'utf8').match(operationName) ?? []),
  );

test('every operation that the app calls has a handler', () => {
  const declared = namesIn('src/api/resources', () => true);
  const called = [...namesIn('src', (file) => !/^api\b/.test(file))].filter((name) => declared.has(name));
  expect(called).toContain('liveStreamAuctionApiControllerBid');
  expect(called.filter((name) => !(name in allHandlers))).toEqual([]);
});
