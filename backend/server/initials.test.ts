import sharp from 'sharp';
import { drawInitials, findInitials } from './initials';

test('an initials image is drawn with the requested background, even for special characters and when resized', async () => {
  const own = 'http://localhost/initials?name=%3C%20%26&size=64&background=%2300AA55&color=red%22';
  const resized = `http://localhost/images:resize?url=${encodeURIComponent(own)}&width=60&height=60`;
  for (const address of [own, resized]) {
    const query = findInitials(address);
    const picture = sharp(await (await drawInitials(query ?? new URLSearchParams())).arrayBuffer());
    const { data, info } = await picture.removeAlpha().raw().toBuffer({ resolveWithObject: true });
    expect([info.width, ...data.subarray(0, 3)]).toEqual([64, 0x00, 0xaa, 0x55]);
  }
  for (const other of ['media/cup.png', 'images:resize?url=%20', 'images:resize'])
    expect(findInitials(`http://localhost/${other}`)).toBeUndefined();
});
