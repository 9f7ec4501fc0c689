/**
 * Draws what new users see first, upright and wide: the intro video and the picture of the welcome page.
 * node tools/media/opening.mjs [part of a name]     needs ffmpeg
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { introAt, introWords, prepareWide, SECONDS } from './intro.mjs';
import { prepareLetters } from './lettering.mjs';
import { seedDice } from './pen.mjs';
import { render } from './render.mjs';
import { crowd, HEIGHT } from './welcome.mjs';

const folder = join(import.meta.dirname, '../../src/flows/onboarding/assets');
const [, , wanted = ''] = process.argv;
const FRAMES = 24;

const codecs = {
  webm: '-c:v libvpx-vp9 -b:v 0 -crf 36 -g 240 -deadline good -cpu-used 1 -row-mt 1',
  mp4: '-c:v libx264 -preset veryslow -tune animation -crf 27 -movflags +faststart',
};

const film = async (name, width, size, formats) => {
  const image = (i) => {
    seedDice(name);
    const frame = render(width, HEIGHT, () => introAt(i / FRAMES, width), size);
    return frame.removeAlpha().raw().toBuffer();
  };
  const input = `-loglevel error -y -f rawvideo -pix_fmt rgb24 -s ${width * size}x${HEIGHT * size} -r ${FRAMES} -i -`;
  const outputs = formats.flatMap((format) => [
    ...`-an -pix_fmt yuv420p ${codecs[format]}`.split(' '),
    join(folder, `${name}.${format}`),
  ]);
  const encoder = spawn('ffmpeg', [...input.split(' '), ...outputs], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const ended = once(encoder, 'close');
  const count = Math.round(SECONDS * FRAMES);
  for (let i = 0; i < count; i += 8) {
    const batch = await Promise.all(Array.from({ length: Math.min(8, count - i) }, (_, n) => image(i + n)));
    for (const frame of batch) if (!encoder.stdin.write(frame)) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  const [failure] = await ended;
  if (failure) throw new Error(`ffmpeg: ${failure}`);
};
const still = (name, width) =>
  render(width, HEIGHT, () => crowd(width), 2)
    .webp({ quality: 84, effort: 6, smartSubsample: true })
    .toFile(join(folder, `${name}.webp`));

mkdirSync(folder, { recursive: true });
await prepareLetters(introWords.words, introWords.colours);
const works = {
  'intro-bg': (name) => still(name, 540),
  'intro-bg-wide': (name) => still(name, 1704),
  appLaunch: (name) => film(name, 540, 4 / 3, ['webm', 'mp4']),
  'appLaunch-wide': async (name) => {
    await prepareWide();
    await film(name, 1704, 3 / 4, ['webm']);
  },
};
for (const [name, draw] of Object.entries(works)) if (name.includes(wanted)) await draw(name);
