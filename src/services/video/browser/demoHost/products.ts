import { at, box, type Canvas, dot, fade, line, shape } from './brush';

/** Draws a product that stands on the point 0, 0 and is about a hundred units high. */
type Product = (c: Canvas) => void;

const SHADOW = 'rgba(40, 20, 30, 0.16)';
const LIGHT = 'rgba(255, 255, 255, 0.45)';

const handle = new Path2D('M26,-62 C58,-66 58,-18 24,-22');
const mug =
  (colour: string, glaze: string): Product =>
  (c) => {
    line(c, colour, 10, handle);
    box(c, colour, -34, -78, 66, 78, [6, 6, 20, 20]);
    shape(
      c,
      glaze,
      new Path2D('M-34,-72 h66 v26 c-8,14 -14,-4 -22,6 c-8,12 -14,-8 -22,2 c-8,8 -14,-4 -22,-8 Z'),
    );
    dot(c, '#5b3a2a', -1, -75, 62, 13);
    dot(c, 'rgba(255,255,255,0.25)', -10, -77, 24, 4);
    box(c, LIGHT, -25, -62, 7, 44, 4);
    box(c, SHADOW, 16, -70, 16, 68, [4, 4, 18, 4]);
  };

const belly = new Path2D(
  'M-13,-100 C-13,-84 -12,-80 -22,-70 C-46,-48 -40,0 -20,0 L20,0 C40,0 46,-48 22,-70 C12,-80 13,-84 13,-100 Z',
);
const vase =
  (colour: string, band: string): Product =>
  (c) => {
    line(c, '#6f7f4f', 3, new Path2D('M0,-98 C2,-120 -8,-130 -14,-142 M0,-104 C6,-122 14,-126 20,-134'));
    for (const [x, y] of [
      [-14, -142],
      [20, -134],
      [2, -124],
    ] as const) {
      dot(c, '#f7c6cf', x - 5, y, 12, 9);
      dot(c, '#fbe0e4', x + 4, y - 3, 11, 10);
    }
    shape(c, colour, belly);
    c.save();
    c.clip(belly);
    box(c, band, -50, -46, 100, 14);
    box(c, band, -50, -26, 100, 5);
    box(c, SHADOW, 14, -110, 40, 120);
    c.restore();
    dot(c, SHADOW, 0, -100, 26, 6);
    dot(c, LIGHT, -22, -44, 7, 28, 0.25);
  };

const upper = new Path2D(
  'M-54,-16 C-56,-42 -52,-66 -44,-70 C-34,-74 -26,-66 -16,-68 C-4,-70 -2,-58 10,-48 C24,-37 50,-38 58,-22 L58,-12 L-54,-12 Z',
);
const sneaker =
  (colour: string, accent: string, sole: string): Product =>
  (c) => {
    shape(c, colour, upper);
    c.save();
    c.clip(upper);
    shape(c, accent, new Path2D('M-60,-74 h24 c-2,26 4,40 -4,62 h-24 Z'));
    shape(c, accent, new Path2D('M34,-44 C30,-30 34,-20 40,-10 L64,-10 L64,-44 Z'));
    shape(c, SHADOW, new Path2D('M-60,-26 C-20,-18 20,-18 60,-28 V0 H-60 Z'));
    c.restore();
    line(c, accent, 7, new Path2D('M-28,-30 C-10,-18 8,-24 26,-38'));
    line(c, '#ffffff', 4, new Path2D('M-10,-58 l14,-7 M-1,-50 l14,-7 M9,-43 l13,-7'));
    box(c, sole, -58, -16, 119, 16, [6, 10, 8, 8]);
    box(c, SHADOW, -58, -5, 119, 5, 4);
  };

const card =
  (from: string, to: string, creature: string): Product =>
  (c) => {
    at(c, 0, -52, () => {
      box(c, '#fdf8ea', -36, -50, 72, 100, 7);
      box(c, fade(c, [-30, -44, 30, 40], from, to), -31, -45, 62, 90, 4);
      box(c, 'rgba(255,255,255,0.85)', -26, -40, 52, 8, 4);
      dot(c, 'rgba(255,255,255,0.35)', 0, -6, 50, 46);
      shape(
        c,
        creature,
        new Path2D('M-18,10 C-26,-8 -12,-28 2,-24 L10,-34 L12,-20 C24,-12 20,4 10,8 L16,16 L-2,12 Z'),
      );
      dot(c, '#ffffff', 6, -14, 6);
      dot(c, '#241a2c', 7, -14, 3);
      for (const y of [24, 31]) box(c, 'rgba(255,255,255,0.7)', -24, y, y === 24 ? 48 : 34, 4, 2);
      c.save();
      c.beginPath();
      c.roundRect(-36, -50, 72, 100, 7);
      c.clip();
      shape(c, 'rgba(255,255,255,0.28)', new Path2D('M-40,30 L30,-56 L46,-56 L-40,52 Z'));
      c.restore();
    });
  };

const pack =
  (from: string, to: string): Product =>
  (c) => {
    at(c, 0, -52, () => {
      box(c, fade(c, [-34, 0, 34, 0], from, to, from), -34, -50, 68, 100, 3);
      for (const y of [-50, 40]) box(c, 'rgba(255,255,255,0.35)', -34, y, 68, 10, 2);
      shape(
        c,
        '#fff3c9',
        new Path2D('M0,-30 L7,-12 L26,-11 L11,1 L17,20 L0,9 L-17,20 L-11,1 L-26,-11 L-7,-12 Z'),
      );
      box(c, 'rgba(255,255,255,0.8)', -22, 26, 44, 7, 3);
      box(c, LIGHT, -28, -38, 6, 74, 3);
    });
  };

const watch =
  (strap: string, face: string, metal: string): Product =>
  (c) => {
    box(c, strap, -15, -112, 30, 112, 9);
    for (const y of [-16, -24, -98]) dot(c, 'rgba(0,0,0,0.35)', 0, y, 4);
    dot(c, metal, 0, -58, 66);
    dot(c, SHADOW, 2, -55, 60);
    dot(c, face, 0, -58, 54);
    for (let hour = 0; hour < 12; hour++)
      at(c, 0, -58, () => box(c, metal, -1, -24, 2, hour % 3 ? 4 : 7), { turn: (hour * Math.PI) / 6 });
    line(c, '#ffffff', 3.5, new Path2D('M0,-58 L-10,-70 M0,-58 L16,-66'));
    dot(c, '#e2725b', 0, -58, 6);
    box(c, metal, 33, -62, 7, 9, 3);
    dot(c, 'rgba(255,255,255,0.2)', -10, -70, 26, 16, -0.6);
  };

const plush =
  (fur: string, belly: string, ears: 'round' | 'long'): Product =>
  (c) => {
    for (const side of [-1, 1]) {
      if (ears === 'long') {
        dot(c, fur, side * 14, -112, 17, 46, side * 0.2);
        dot(c, belly, side * 14, -110, 8, 32, side * 0.2);
      } else {
        dot(c, fur, side * 24, -96, 24);
        dot(c, belly, side * 24, -95, 13);
      }
      dot(c, fur, side * 30, -36, 20, 34, side * -0.5);
      dot(c, fur, side * 18, -8, 30, 24);
      dot(c, belly, side * 19, -7, 15, 13);
    }
    dot(c, fur, 0, -28, 58, 58);
    dot(c, belly, 0, -26, 36, 38);
    dot(c, fur, 0, -72, 66, 56);
    dot(c, belly, 0, -63, 28, 20);
    for (const side of [-1, 1]) {
      dot(c, '#2a1c1c', side * 15, -76, 8);
      dot(c, '#ffffff', side * 15 + 2, -78, 3);
      dot(c, 'rgba(240,120,120,0.35)', side * 23, -66, 11, 7);
    }
    dot(c, '#2a1c1c', 0, -68, 9, 6);
    line(c, '#2a1c1c', 2, new Path2D('M-5,-61 Q-2,-58 0,-62 Q2,-58 5,-61'));
    shape(c, '#e2725b', new Path2D('M0,-45 L-13,-52 L-13,-38 Z M0,-45 L13,-52 L13,-38 Z'));
  };

const plant =
  (pot: string, draw: (c: Canvas) => void): Product =>
  (c) => {
    draw(c);
    shape(c, pot, new Path2D('M-25,-38 L25,-38 L19,0 L-19,0 Z'));
    box(c, pot, -28, -46, 56, 11, 3);
    box(c, SHADOW, -28, -37, 56, 4);
    shape(c, SHADOW, new Path2D('M8,-38 L25,-38 L19,0 L7,0 Z'));
  };
const cactus = (c: Canvas) => {
  line(c, '#4a8a64', 17, new Path2D('M0,-44 V-96'));
  line(c, '#4a8a64', 12, new Path2D('M0,-62 H-24 V-78 M0,-56 H24 V-70'));
  line(c, 'rgba(255,255,255,0.3)', 2, new Path2D('M-4,-46 V-96 M4,-46 V-96'));
  for (const [x, y] of [
    [0, -108],
    [24, -79],
  ] as const) {
    dot(c, '#f0719a', x, y, 17, 12);
    dot(c, '#ffd6a0', x, y, 6);
  }
};
const leaves = (colour: string) => (c: Canvas) => {
  for (const turn of [-0.75, -0.35, 0, 0.35, 0.75])
    at(
      c,
      0,
      -40,
      () => {
        dot(c, colour, 0, -34, 19, 66);
        line(c, 'rgba(255,255,255,0.35)', 1.5, new Path2D('M0,-6 V-60'));
      },
      { turn },
    );
};

const ringBox =
  (stone: string, velvet: string): Product =>
  (c) => {
    box(c, velvet, -36, -88, 72, 52, 8);
    box(c, 'rgba(255,255,255,0.14)', -30, -82, 60, 42, 5);
    c.strokeStyle = '#e3b04f';
    c.lineWidth = 6;
    c.beginPath();
    c.arc(0, -38, 20, 0, 2 * Math.PI);
    c.stroke();
    shape(c, stone, new Path2D('M0,-48 L-15,-65 L-8,-74 L8,-74 L15,-65 Z'));
    shape(c, LIGHT, new Path2D('M0,-48 L-6,-65 L6,-65 Z'));
    box(c, velvet, -38, -36, 76, 36, 7);
    box(c, SHADOW, -38, -36, 76, 7);
  };

const beanie =
  (wool: string): Product =>
  (c) => {
    dot(c, '#fff6ec', 0, -86, 24);
    shape(c, wool, new Path2D('M-38,-20 C-42,-92 42,-92 38,-20 Z'));
    line(c, SHADOW, 3, new Path2D('M-20,-24 Q-20,-58 -9,-72 M0,-24 V-74 M20,-24 Q20,-58 9,-72'));
    box(c, wool, -42, -28, 84, 28, 8);
    box(c, LIGHT, -42, -28, 84, 28, 8);
    box(c, '#fff6ec', 12, -20, 17, 12, 2);
  };
const shirt =
  (cloth: string, collar: string): Product =>
  (c) => {
    shape(
      c,
      cloth,
      new Path2D('M-16,-98 L16,-98 L52,-78 L42,-52 L30,-58 L30,0 L-30,0 L-30,-58 L-42,-52 L-52,-78 Z'),
    );
    shape(c, collar, new Path2D('M-18,-100 L0,-80 L18,-100 L24,-92 L6,-70 L0,-78 L-6,-70 L-24,-92 Z'));
    line(c, SHADOW, 2, new Path2D('M0,-78 V0 M-30,-58 L-28,-70 M30,-58 L28,-70'));
    for (const y of [-62, -42, -22]) dot(c, collar, 0, y, 5);
    for (const x of [-22, 8]) box(c, SHADOW, x, -56, 14, 14, 2);
  };

const handheld =
  (shell: string, buttons: string): Product =>
  (c) => {
    box(c, shell, -34, -106, 68, 106, [8, 8, 22, 8]);
    box(c, SHADOW, 22, -106, 12, 106, [0, 8, 22, 0]);
    box(c, '#2b2f45', -27, -98, 54, 46, 6);
    box(c, fade(c, [0, -92, 0, -58], '#9be0c8', '#e9f3a9'), -21, -92, 42, 34, 3);
    for (const [x, y] of [
      [-12, -66],
      [-4, -74],
      [4, -66],
      [12, -82],
    ] as const)
      box(c, '#2f6f63', x - 3, y, 6, 6);
    box(c, '#2b2f45', -26, -33, 21, 7, 2);
    box(c, '#2b2f45', -19, -40, 7, 21, 2);
    for (const [x, y] of [
      [12, -26],
      [23, -34],
    ] as const)
      dot(c, buttons, x, y, 11);
    box(c, LIGHT, -30, -100, 4, 84, 3);
  };
const robot =
  (metal: string, light: string): Product =>
  (c) => {
    line(c, metal, 4, new Path2D('M0,-100 V-112'));
    dot(c, light, 0, -114, 10);
    line(c, metal, 9, new Path2D('M-30,-46 L-42,-24 M30,-46 L42,-24 M-13,-12 V-2 M13,-12 V-2'));
    box(c, metal, -27, -100, 54, 42, 9);
    box(c, '#2b2f45', -21, -92, 42, 22, 7);
    for (const x of [-10, 10]) dot(c, light, x, -81, 10);
    box(c, metal, -30, -55, 60, 45, 8);
    box(c, SHADOW, 18, -55, 12, 45, 8);
    for (const x of [-14, 0, 14]) dot(c, x ? '#fff6e6' : light, x, -33, 8);
    box(c, LIGHT, -24, -96, 5, 32, 3);
  };

const teaTin =
  (tin: string, label: string): Product =>
  (c) => {
    box(c, tin, -30, -88, 60, 88, 6);
    box(c, SHADOW, 14, -88, 16, 88, 6);
    box(c, '#e0b25a', -32, -98, 64, 16, 5);
    dot(c, '#e0b25a', 0, -101, 14, 10);
    box(c, label, -30, -62, 60, 38);
    dot(c, '#5f8f56', -5, -43, 11, 24, 0.6);
    dot(c, '#7fae6a', 7, -42, 10, 20, -0.6);
    box(c, LIGHT, -25, -80, 5, 74, 3);
  };

/** The products that hosts hold up, by the kind of shop. */
export const products = {
  pottery: [
    mug('#f3ece0', '#3f7f93'),
    vase('#d8a08c', '#f3ece0'),
    mug('#e7a58a', '#fbf3e6'),
    vase('#7fa39a', '#f3ece0'),
  ],
  sneakers: [
    sneaker('#f7f1ea', '#d8503f', '#f1ece2'),
    sneaker('#b9a7e0', '#5b4b9a', '#ffffff'),
    sneaker('#fdfdfd', '#2f7fa6', '#fff6e6'),
    sneaker('#f7f4ee', '#7fc8a9', '#f4ead4'),
  ],
  cards: [
    card('#f08a4b', '#c0392b', '#5b1f2a'),
    pack('#3c5fb0', '#7fa8ea'),
    card('#62b6a5', '#2c5f8a', '#17344f'),
    pack('#8c4fa8', '#d79be8'),
  ],
  plants: [
    plant('#3f6f9a', cactus),
    plant('#d98b6b', leaves('#4a8a64')),
    plant('#f3ece0', leaves('#6fa06a')),
  ],
  jewels: [ringBox('#54c6c0', '#39466a'), ringBox('#d9455a', '#5b3a4a'), ringBox('#f2b84b', '#2f5d62')],
  clothes: [shirt('#5b86b8', '#f3e3cc'), beanie('#d8503f'), shirt('#f3cf7a', '#ffffff'), beanie('#3f6f9a')],
  watches: [
    watch('#6b4027', '#20344f', '#d8b36a'),
    watch('#2f3a58', '#3c6e5f', '#cfd6dc'),
    watch('#d98a8a', '#7a3f4a', '#e9c3a6'),
  ],
  plush: [
    plush('#c98d5c', '#f3d9b5', 'round'),
    plush('#efe6e2', '#f6b9c6', 'long'),
    plush('#8fa9c4', '#e8eff5', 'round'),
    plush('#d8c4a0', '#fbf3e0', 'long'),
  ],
  games: [
    robot('#8fb8d8', '#f0c648'),
    handheld('#8a6fd0', '#f0c648'),
    robot('#d9694f', '#9be0c8'),
    handheld('#f0c648', '#d8503f'),
  ],
  tea: [
    teaTin('#3f6f5a', '#f3e6cc'),
    mug('#c9745a', '#f3e0c8'),
    teaTin('#7a4468', '#f6dcc8'),
    teaTin('#35506b', '#f3e6cc'),
  ],
};
