import { at, box, type Canvas, dot, fade, line, shape } from './brush';

/** Stands on the point 0, 0 and is about a hundred units high. */
type Product = (c: Canvas) => void;

export interface ProductKind {
  /** Shows whose name says so are about this. */
  words: RegExp;
  items: Product[];
}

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

export const productKinds: ProductKind[] = [
  {
    words: /clay|kiln|mug|potter|ceramic|home/,
    items: [
      mug('#f3ece0', '#4f87a0'),
      vase('#e9d9c3', '#b4513f'),
      mug('#e7a58a', '#fbf3e6'),
      vase('#7fa39a', '#f3ece0'),
    ],
  },
  {
    words: /kick|sneaker|shoe|court/,
    items: [
      sneaker('#fdfdfd', '#e2543f', '#f1ece2'),
      sneaker('#2f3b57', '#f2b84b', '#ffffff'),
      sneaker('#9fd0c0', '#34568b', '#fff6e6'),
      sneaker('#f4b6c2', '#ffffff', '#d98a5a'),
    ],
  },
  {
    words: /card|pack|comic|game/,
    items: [
      card('#f08a4b', '#c0392b', '#5b1f2a'),
      pack('#3c5fb0', '#7fa8ea'),
      card('#62b6a5', '#2c5f8a', '#17344f'),
      pack('#8c4fa8', '#d79be8'),
    ],
  },
  {
    words: /watch|time|jewel/,
    items: [
      watch('#6b4027', '#20344f', '#d8b36a'),
      watch('#2c2f38', '#3c6e5f', '#cfd6dc'),
      watch('#b4513f', '#3a2430', '#e9c3a6'),
    ],
  },
  {
    words: /plush|toy|bear|baby|kid/,
    items: [
      plush('#c98d5c', '#f3d9b5', 'round'),
      plush('#f0e6ea', '#f6b9c6', 'long'),
      plush('#8fa9c4', '#e8eff5', 'round'),
      plush('#d8c4a0', '#fbf3e0', 'long'),
    ],
  },
];
