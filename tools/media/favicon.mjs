// node tools/media/favicon.mjs: the app's icon for the browser's tab
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

const root = join(import.meta.dirname, '../..');
const SIDE = 48;
const picture = await sharp(join(root, 'assets/icon.png')).resize(SIDE).png().toBuffer();

// An .ico file starts with a directory, here with one entry. A PNG can follow unchanged.
const list = Buffer.alloc(22);
list.writeUInt16LE(1, 2); // an icon, not a cursor
list.writeUInt16LE(1, 4); // entries
list.writeUInt8(SIDE, 6);
list.writeUInt8(SIDE, 7);
list.writeUInt16LE(1, 10); // colour planes
list.writeUInt16LE(32, 12); // bits per pixel
list.writeUInt32LE(picture.length, 14);
list.writeUInt32LE(list.length, 18); // offset of the picture
writeFileSync(join(root, 'public/favicon.ico'), Buffer.concat([list, picture]));
