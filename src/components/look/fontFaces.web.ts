import { whenIdle } from '@/components/snackbar/whenIdle';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

const montserratWeights = {
  Thin: 100,
  ExtraLight: 200,
  Light: 300,
  Regular: 400,
  Medium: 500,
  SemiBold: 600,
  Bold: 700,
  ExtraBold: 800,
  Black: 900,
};

/** Each alphabet has one file with all weights. Browsers load only the files that the page's texts need. */
const montserratAlphabets = {
  latin:
    'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD',
  'latin-ext':
    'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+20A0-20AB,U+20AD-20C0,U+2113,U+2C60-2C7F,U+A720-A7FF',
  vietnamese: 'U+0300-0301,U+0303,U+0309,U+0323,U+1EA0-1EF9,U+20AB',
  cyrillic: 'U+0400-045F,U+0490-0491,U+04B0-04B1,U+2116',
  'cyrillic-ext': 'U+0460-052F,U+1C80-1C8A,U+2DE0-2DFF,U+A640-A69F,U+FE2E-FE2F',
};

interface Family {
  family: string;
  /**
   * Must be the same for all font files of a family. Browsers use only the files whose weight matches best, and would
   * ignore the others.
   */
  weight: number;
}
const montserrat: Family[] = Object.entries(montserratWeights).map(([name, weight]) => ({
  family: `Montserrat-${name}`,
  weight,
}));
const display: Family[] = [
  'Sequel-100-Black-45',
  'Sequel-100-Black-65',
  'Sequel-100-Black-75',
  'Font-Icons',
].map((family) => ({ family, weight: 400 }));

// "block": a text waits about 3 seconds for its own face before it shows in another.
const fontFace = ({ family, weight }: Family, url: string, range = 'U+0-10FFFF') =>
  `@font-face{font-family:"${family}";src:url("${url}") format("woff2");font-display:block;font-weight:${weight};unicode-range:${range}}`;

const addFaces = (faces: string[]) => {
  const style = document.createElement('style');
  style.textContent = faces.join('\n');
  document.head.append(style);
};

addFaces([
  ...montserrat.flatMap((family) =>
    Object.entries(montserratAlphabets).map(([alphabet, range]) =>
      fontFace(family, `/fonts/montserrat-${alphabet}.woff2`, range),
    ),
  ),
  ...display.map((face) => fontFace(face, `/fonts/${face.family.toLowerCase()}.woff2`)),
]);

// Nearly every text needs this file, so load it while the app is still starting.
document.fonts?.load('1em "Montserrat-Regular"').catch(onErrorIgnore);

/** Whether the system has a font for emoji. Without one, the browser draws a box, which has no colour. */
const hasEmoji = () => {
  const drawing = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  if (!drawing) return true;
  drawing.fillText('🎉', 0, 10);
  const { data } = drawing.getImageData(0, 0, 10, 10);
  return data.some((value, at) => at % 4 < 3 && value > 0);
};

const addMissingEmoji = async () => {
  if (hasEmoji()) return;
  const { emojiFiles } = await import('./emojiFiles');
  addFaces(
    [...montserrat, ...display].flatMap((family) =>
      emojiFiles.map(([url, range]) => fontFace(family, url, range)),
    ),
  );
};
const startAddingEmoji = () => whenIdle(() => addMissingEmoji().catch(onErrorIgnore));
if (document.readyState === 'complete') startAddingEmoji();
else window.addEventListener('load', startAddingEmoji);
