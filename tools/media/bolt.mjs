// node tools/media/bolt.mjs: the bolt that flies over a live show
import sharp from 'sharp';

const shape =
  'M84 14 22 112c-4 6 0 12 7 12h30l-16 62c-2 9 7 13 13 6l62-88c4-6 0-12-7-12H80l18-70c2-9-9-15-14-8Z';
const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="405" height="621" viewBox="0 0 135 207">
  <defs>
    <linearGradient id="face" x1="0.7" y1="0" x2="0.3" y2="1">
      <stop offset="0" stop-color="#FBFFD6"/><stop offset="0.35" stop-color="#E4FF5F"/><stop offset="1" stop-color="#B6E31C"/>
    </linearGradient>
    <linearGradient id="side" x1="0" y1="0" x2="0" y2="1">
      <stop offset="0" stop-color="#9A78FF"/><stop offset="1" stop-color="#5B2FD6"/>
    </linearGradient>
    <filter id="glow" x="-30%" y="-20%" width="160%" height="140%"><feGaussianBlur stdDeviation="5"/></filter>
    <clipPath id="inside"><path d="${shape}"/></clipPath>
  </defs>
  <path d="${shape}" fill="#E4FF5F" opacity="0.55" filter="url(#glow)"/>
  <path d="${shape}" transform="translate(5 6)" fill="url(#side)" stroke="url(#side)" stroke-width="7" stroke-linejoin="round"/>
  <path d="${shape}" fill="url(#face)" stroke="#FFFFFF" stroke-width="5" stroke-linejoin="round"/>
  <path clip-path="url(#inside)" d="M79 38 44 96" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round" opacity="0.8"/>
</svg>`;

await sharp(Buffer.from(drawing)).png({ palette: true, quality: 90 }).toFile('assets/shows/bolt.png');
