// node tools/media/notification.mjs: the icon of Android's push notifications, the app's bolt in white on transparent
import { join } from 'node:path';
import sharp from 'sharp';

const root = join(import.meta.dirname, '../..');
const SIDE = 96;
const MARGIN = 6;

// The bolt is far greener than its background, so the green channel serves as the mask.
const { data: alpha, info } = await sharp(join(root, 'assets/icon.png'))
  .extractChannel('green')
  .linear(2, -255)
  .raw()
  .toBuffer({ resolveWithObject: true });
const white = { create: { width: info.width, height: info.height, channels: 3, background: 'white' } };
const bolt = await sharp(white).joinChannel(alpha, { raw: info }).png().toBuffer();
const clear = { r: 255, g: 255, b: 255, alpha: 0 };
await sharp(bolt)
  .trim({ background: clear })
  .resize(SIDE - 2 * MARGIN, SIDE - 2 * MARGIN, { fit: 'contain', background: clear })
  .extend({ top: MARGIN, bottom: MARGIN, left: MARGIN, right: MARGIN, background: clear })
  .png()
  .toFile(join(root, 'assets/notification.png'));
