/**
 * Draws most pictures and videos of the seeded market into backend/seed/media, and lists them with their blurred
 * placeholders in the index.json there.
 * node tools/media/draw.mjs [part of a name]     needs ffmpeg for the videos
 */
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { badges, drawBadge } from './badges.mjs';
import { blurHash } from './blurhash.mjs';
import { cast } from './cast.mjs';
import { productNames } from './catalog.mjs';
import { clips, messages } from './clips.mjs';
import { eventCovers, filmedShows, filmedStores, showCovers, storeCovers, welcome } from './covers.mjs';
import { burst, parade, talking } from './films.mjs';
import { giftTutorial } from './giftTutorial.mjs';
import { seedDice } from './pen.mjs';
import { portrait } from './people.mjs';
import { render, renderInHands, renderProduct } from './render.mjs';
import { fairScene, hostScene, shelfScene } from './scenes.mjs';

const folder = join(import.meta.dirname, '../../backend/seed/media');
const [, , wanted = ''] = process.argv;
const each = (table, draw) => Object.entries(table).map(([name, facts]) => draw(name, facts));

const pictures = [
  ...productNames.map((name) => [`products/${name}`, () => renderProduct(name)]),
  ...productNames.map((name) => [`products/${name}-in-hands`, () => renderInHands(name)]),
  ...each(cast, (name, [colour, looks]) => [
    `people/${name}`,
    () => render(400, 400, () => portrait(colour, looks), 0.8),
  ]),
  ...each(showCovers, (name, cover) => [`shows/${name}`, () => render(540, 960, () => hostScene(cover))]),
  ...each(storeCovers, (name, [goods, wall, accent]) => [
    `stores/${name}`,
    () => render(540, 960, () => shelfScene({ goods, wall, accent })),
  ]),
  ...each(eventCovers, (name, fair) => [
    `events/${name}`,
    () => render(852, 504, () => fairScene(fair, 852, 504)),
  ]),
  ...each(eventCovers, (name, fair) => [
    `events/${name}-tall`,
    () => render(540, 960, () => fairScene(fair, 540, 960)),
  ]),
  ['events/welcome', () => render(540, 960, () => burst(welcome)(0.85))],
  ...each(badges, (name) => [`badges/${name}`, () => render(400, 400, () => drawBadge(name), 0.8)]),
  ...each({ ...clips, ...messages }, (name, draw) => [
    `clips/${name}`,
    () => render(540, 960, () => draw(0.25), 2 / 3),
  ]),
];
const films = [
  ...filmedShows.map((name) => [`films/${name}`, 6, talking(showCovers[name])]),
  ...filmedStores.map((name) => [`films/${name}`, 6, parade(storeCovers[name][0])]),
  ['films/welcome', 6, burst(welcome)],
  ['appResources/gift_tutorial', 4.5, giftTutorial],
  ...each({ ...clips, ...messages }, (name, draw) => [`clips/${name}`, 5, draw]),
];

const index = JSON.parse(readFileSync(join(folder, 'index.json'), 'utf8'));
const list = async (file, image) => {
  const small = sharp(image).resize(32).removeAlpha().raw();
  const { data, info } = await small.toBuffer({ resolveWithObject: true });
  index[file] = blurHash(data, info.width, info.height);
  console.log(file, Math.round(statSync(join(folder, file)).size / 1024), 'kB');
};

for (const [name, draw] of pictures.filter(([name]) => name.includes(wanted))) {
  seedDice(name);
  const file = `${name}.webp`;
  mkdirSync(dirname(join(folder, file)), { recursive: true });
  const image = await sharp(await draw().png().toBuffer())
    .webp({ quality: 87, effort: 6, smartSubsample: true })
    .toBuffer();
  writeFileSync(join(folder, file), image);
  await list(file, image);
}

const FRAMES = 24;
// H.264 in MP4 is the one format that iOS, Android and all common browsers play.
const CODEC =
  '-an -c:v libx264 -pix_fmt yuv420p -preset veryslow -tune animation -crf 25 -g 72 -movflags +faststart';
const film = async (name, path, seconds, draw) => {
  const frames = `-loglevel error -y -f rawvideo -pix_fmt rgb24 -s 360x640 -r ${FRAMES} -i -`;
  const encoder = spawn('ffmpeg', [...`${frames} ${CODEC}`.split(' '), path], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const count = seconds * FRAMES;
  const frame = (i) => {
    seedDice(name);
    const image = render(540, 960, () => draw(i / count), 2 / 3);
    return image.removeAlpha().raw().toBuffer();
  };
  for (let i = 0; i < count; i += 8) {
    const batch = await Promise.all(Array.from({ length: Math.min(8, count - i) }, (_, n) => frame(i + n)));
    for (const image of batch)
      if (!encoder.stdin.write(image)) await new Promise((drained) => encoder.stdin.once('drain', drained));
  }
  encoder.stdin.end();
  await new Promise((ended, failed) =>
    encoder.on('close', (code) => (code ? failed(new Error(`ffmpeg: ${code}`)) : ended())),
  );
};
for (const [name, seconds, draw] of films.filter(([name]) => name.includes(wanted))) {
  const file = `${name}.mp4`;
  mkdirSync(dirname(join(folder, file)), { recursive: true });
  await film(name, join(folder, file), seconds, draw);
  seedDice(name);
  const still = render(540, 960, () => draw(0.4), 2 / 3);
  await list(file, await still.png().toBuffer());
}

const sorted = Object.fromEntries(Object.entries(index).sort(([a], [b]) => (a < b ? -1 : 1)));
writeFileSync(join(folder, 'index.json'), `${JSON.stringify(sorted, null, 2)}\n`);
