// node tools/media/autoReply.mjs: the picture of an auto-reply message that has none of its own
import sharp from 'sharp';

const sparkle = (x, y, size) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0-1C.1-.3.3-.1 1 0 .3.1.1.3 0 1-.1.3-.3.1-1 0-.3-.1-.1-.3 0-1Z" fill="#fff"/>`;

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="800">
  <rect width="1000" height="800" fill="#794CF5"/>
  <circle cx="500" cy="400" r="440" fill="#835AF7"/>
  <circle cx="500" cy="400" r="320" fill="#8F68FF"/>
  <g transform="rotate(-6 500 400)">
    <path d="M420 310v-40a80 80 0 0 1 160 0v40" fill="none" stroke="#fff" stroke-width="24" stroke-linecap="round"/>
    <path d="M375 280h250a30 30 0 0 1 30 27l24 260a40 40 0 0 1-40 43H361a40 40 0 0 1-40-43l24-260a30 30 0 0 1 30-27Z" fill="#E4FF5F"/>
    <path transform="translate(500 446)" d="M22-100-62 14H-8l-18 86 88-124H6Z" fill="#5B2FD6" stroke="#5B2FD6" stroke-width="10" stroke-linejoin="round"/>
  </g>
  ${sparkle(750, 230, 54)}${sparkle(812, 320, 24)}${sparkle(240, 560, 40)}
</svg>`;

await sharp(Buffer.from(drawing))
  .png({ palette: true })
  .toFile('backend/seed/media/appResources/default-rovanta-image.png');
