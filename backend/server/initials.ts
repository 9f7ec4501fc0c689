import sharp from 'sharp';

const DEFAULT_SIZE = 128;
const LARGEST = 512;
const isColor = (text: string) => /^([0-9a-f]{3}|[0-9a-f]{6})$/i.test(text);

/** Returns the parameters for `drawInitials` if the URL asks for a user's initials, directly or through the resizer. */
export const findInitials = (address: string) => {
  const { pathname, searchParams } = new URL(address);
  if (pathname === '/initials') return searchParams;
  const original = pathname === '/images:resize' ? (searchParams.get('url') ?? '') : '';
  const { pathname: path, searchParams: query } = URL.parse(original, address) ?? {};
  return path === '/initials' ? query : undefined;
};

const escapeText = (text: string) => text.replace(/[<>&]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** Draws a user's initials on a square. */
export const drawInitials = async (query: URLSearchParams) => {
  const color = (name: string, otherwise: string) => {
    const given = (query.get(name) ?? '').replace('#', '');
    return `#${isColor(given) ? given : otherwise}`;
  };
  const size = Math.min(LARGEST, Math.max(1, Math.round(Number(query.get('size'))) || DEFAULT_SIZE));
  const letters = [...(query.get('name') ?? '').replace(/[\p{C}\s]/gu, '').toUpperCase()]
    .slice(0, 2)
    .join('');
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 128 128">
    <rect width="128" height="128" fill="${color('background', '939393')}"/>
    <text x="64" y="82" text-anchor="middle" font-family="sans-serif" font-weight="bold" font-size="52" fill="${color('color', 'fff')}">${escapeText(letters)}</text>
  </svg>`;
  const picture = await sharp(Buffer.from(drawing)).png().toBuffer();
  return new Response(new Uint8Array(picture), {
    headers: { 'content-type': 'image/png', 'cache-control': 'max-age=3600' },
  });
};
