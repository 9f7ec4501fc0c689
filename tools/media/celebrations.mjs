// node tools/media/celebrations.mjs: the animations that celebrate gifts and purchases in a show, and their ding
import { mkdirSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';

const FOLDER = 'assets/shows/celebrations';
const colours = {
  lime: [0.894, 1, 0.373, 1],
  purple: [0.475, 0.298, 0.961, 1],
  lilac: [0.725, 0.635, 1, 1],
  white: [1, 1, 1, 1],
  pink: [1, 0.42, 0.62, 1],
};
const confetti = [colours.lime, colours.purple, colours.white, colours.pink, colours.lilac];

/** Looks random, but is evenly spread between `low` and `high`, and the same in every run. */
const spread = (index, low, high) => low + ((index * 0.61803398875 + 0.37) % 1) * (high - low);

const still = (k) => ({ a: 0, k });
const soft = { i: { x: 0.3, y: 1 }, o: { x: 0.35, y: 0 } };
/** An animated Lottie property: each argument is a frame number and its values, with easing in between. */
const moving = (...frames) => ({
  a: 1,
  k: frames.map(([t, ...s], index) => {
    if (index === frames.length - 1) return { t, s };
    const each = (handle) => ({ x: s.map(() => handle.x), y: s.map(() => handle.y) });
    return { t, s, i: each(soft.i), o: each(soft.o) };
  }),
});
const place = ({ position, anchor = [0, 0, 0], scale = [100, 100, 100], turn = 0, opacity = 100 }) => {
  const value = (given) => (given.k ? given : still(given));
  return { p: value(position), a: still(anchor), s: value(scale), r: value(turn), o: value(opacity) };
};
const layer = (kind, where, more, [from, to] = [0, 90]) => ({
  ty: kind,
  ks: place(where),
  ip: from,
  op: to,
  st: 0,
  sr: 1,
  bm: 0,
  ddd: 0,
  ...more,
});
const group = (...items) => ({
  ty: 'gr',
  it: [...items, { ty: 'tr', ...place({ position: [0, 0] }), s: still([100, 100]), a: still([0, 0]) }],
});
const fill = (colour, opacity = 100) => ({ ty: 'fl', c: still(colour), o: still(opacity), r: 1 });
const stroke = (colour, width) => ({
  ty: 'st',
  c: still(colour),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});
const rectangle = (width, height, radius) => ({
  ty: 'rc',
  p: still([0, 0]),
  s: still([width, height]),
  r: still(radius),
  d: 1,
});
const ellipse = (size) => ({ ty: 'el', p: still([0, 0]), s: still([size, size]), d: 1 });
const polygon = (points) => ({
  ty: 'sh',
  ks: still({ v: points, i: points.map(() => [0, 0]), o: points.map(() => [0, 0]), c: true }),
});
const shape = (where, shapes, span) => layer(4, where, { shapes: [group(...shapes)] }, span);

const circleMask = (size) => {
  const r = size / 2;
  const k = r * 0.5523;
  return {
    hasMask: true,
    masksProperties: [
      {
        inv: false,
        mode: 'a',
        o: still(100),
        x: still(0),
        pt: still({
          c: true,
          v: [
            [r, 0],
            [size, r],
            [r, size],
            [0, r],
          ],
          i: [
            [-k, 0],
            [0, -k],
            [k, 0],
            [0, k],
          ],
          o: [
            [k, 0],
            [0, k],
            [-k, 0],
            [0, -k],
          ],
        }),
      },
    ],
  };
};
const text = (words, size, colour, where) =>
  layer(5, where, {
    t: {
      d: {
        k: [
          {
            t: 0,
            s: {
              s: size,
              f: 'Montserrat-Bold',
              t: words,
              j: 2,
              tr: 0,
              lh: size * 1.2,
              ls: 0,
              fc: colour.slice(0, 3),
            },
          },
        ],
      },
      p: {},
      m: { g: 1, a: still([0, 0]) },
      a: [],
    },
  });

const picture = async (id, width, height, drawing) => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;
  const png = await sharp(Buffer.from(svg)).png({ palette: true }).toBuffer();
  return { id, w: width, h: height, u: '', p: `data:image/png;base64,${png.toString('base64')}`, e: 1 };
};
const slot = (id, size) => ({ id, w: size, h: size, u: '', p: '', e: 1 });

const write = (name, width, height, frames, layers, assets = []) => {
  const fonts = {
    list: [{ fName: 'Montserrat-Bold', fFamily: 'Montserrat-Bold', fStyle: 'Regular', ascent: 75 }],
  };
  const document = {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    nm: name,
    ddd: 0,
    assets,
    ...(layers.some(({ ty }) => ty === 5) && { fonts }),
    layers: layers.map((each, index) => ({ ...each, ind: index + 1, nm: `${name} ${index + 1}` })),
  };
  const rounded = JSON.stringify(document, (_key, value) =>
    typeof value === 'number' ? Math.round(value * 1000) / 1000 : value,
  );
  writeFileSync(`${FOLDER}/${name}.json`, `${rounded}\n`);
};

mkdirSync(FOLDER, { recursive: true });

// Darkens the show a little, so that the animations over it stand out.
write('base', 1080, 1920, 90, [
  shape({ position: [540, 960, 0], opacity: moving([0, 0], [10, 45], [76, 45], [90, 0]) }, [
    rectangle(4000, 4000, 0),
    fill([0.07, 0.03, 0.16, 1]),
  ]),
]);

const bolt = polygon([
  [22, -100],
  [-62, 14],
  [-8, 14],
  [-26, 100],
  [62, -24],
  [6, -24],
]);
write(
  'bolts',
  1080,
  1920,
  80,
  Array.from({ length: 26 }, (_, index) => {
    const start = Math.round(spread(index, 0, 18));
    const end = start + 56;
    const x = spread(index * 3 + 1, 40, 1040);
    const size = spread(index * 7 + 2, 55, 150);
    return shape(
      {
        position: moving(
          [start, 540 + (x - 540) * 0.25, 1960, 0],
          [start + 34, x, spread(index * 5, 180, 1250), 0],
          [end, x + (x - 540) * 0.2, spread(index * 5, 80, 1150), 0],
        ),
        scale: moving(
          [start, size * 0.3, size * 0.3, 100],
          [start + 20, size, size, 100],
          [end, size * 0.7, size * 0.7, 100],
        ),
        turn: moving([start, spread(index, -80, 80)], [end, spread(index * 2, -30, 30)]),
        opacity: moving([start, 100], [end - 16, 100], [end, 0]),
      },
      [
        bolt,
        fill(index % 3 === 0 ? colours.white : index % 3 === 1 ? colours.lime : colours.lilac),
        stroke(colours.purple, 14),
      ],
      [start, end],
    );
  }),
);

write(
  'gift',
  1080,
  1920,
  90,
  Array.from({ length: 54 }, (_, index) => {
    const start = Math.round(spread(index, 14, 24));
    const end = Math.min(90, start + 64);
    const angle = spread(index * 3, 0, 2 * Math.PI);
    const reach = spread(index * 5 + 1, 260, 760);
    const x = 540 + Math.cos(angle) * reach * 0.72;
    const y = 900 + Math.sin(angle) * reach;
    return shape(
      {
        position: moving(
          [start, 540, 940, 0],
          [start + 22, x, y, 0],
          [end, x + spread(index, -40, 40), y + 420, 0],
        ),
        turn: moving([start, 0], [end, spread(index * 2, -540, 540)]),
        opacity: moving([start, 100], [end - 14, 100], [end, 0]),
      },
      [
        index % 4 === 0 ? ellipse(24) : rectangle(spread(index, 14, 24), spread(index, 26, 46), 5),
        fill(confetti[index % confetti.length]),
      ],
      [start, end],
    );
  }),
);

const box = `
  <g stroke-linejoin="round" stroke="#fff" stroke-width="10">
    <path d="M60 170h280v170a24 24 0 0 1-24 24H84a24 24 0 0 1-24-24Z" fill="#794CF5"/>
    <rect x="36" y="112" width="328" height="78" rx="18" fill="#8F68FF"/>
    <path d="M172 112h56v252h-56Z" fill="#E4FF5F" stroke="none"/>
    <path d="M200 110C150 110 92 92 102 52s84-14 98 58C214 38 288 12 298 52s-48 58-98 58Z" fill="#E4FF5F"/>
  </g>`;
const leaving = moving([0, 100], [78, 100], [90, 0]);
/** A face slides in. It also fades in, as it would appear suddenly on wide pages, where it starts within the page. */
const face = (id, x, from, ring) => {
  const opacity = moving([0, 0], [5, 100], [78, 100], [90, 0]);
  const position = moving([0, from, 500, 0], [16, x, 500, 0], [84, x, 500, 0]);
  const scale = (size) =>
    moving([0, size * 0.6, size * 0.6, 100], [14, size * 1.08, size * 1.08, 100], [22, size, size, 100]);
  return [
    layer(
      2,
      { position, anchor: [250, 250, 0], scale: scale(64), opacity },
      { refId: id, ...circleMask(500) },
    ),
    shape({ position, scale: scale(100), opacity }, [ellipse(350), fill(ring)]),
  ];
};
const name = (words, x, colour, ink) => {
  const opacity = moving([0, 0], [14, 0], [22, 100], [78, 100], [90, 0]);
  return [
    text(words, 44, ink, { position: [x, 759, 0], opacity }),
    shape({ position: [x, 744, 0], opacity }, [rectangle(430, 84, 42), fill(colour)]),
  ];
};
const black = [0.07, 0.05, 0.1, 1];
write(
  'giftTemplate',
  1080,
  1080,
  90,
  [
    layer(
      2,
      {
        position: moving([12, 280, 470, 0], [30, 540, 330, 0], [44, 540, 500, 0], [84, 540, 500, 0]),
        anchor: [200, 200, 0],
        scale: moving(
          [12, 0, 0, 100],
          [26, 78, 78, 100],
          [40, 62, 62, 100],
          [50, 70, 70, 100],
          [60, 64, 64, 100],
        ),
        turn: moving([12, -40], [32, 12], [44, -4], [54, 0]),
        opacity: leaving,
      },
      { refId: 'image_0' },
      [12, 90],
    ),
    ...name('GIVER_NAME', 280, colours.lime, black),
    ...name('RECEIVER_NAME', 800, colours.purple, colours.white),
    ...face('image_1', 280, -260, colours.lime),
    ...face('image_2', 800, 1340, colours.purple),
  ],
  [await picture('image_0', 400, 400, box), slot('image_1', 500), slot('image_2', 500)],
);

const card = `
  <defs><linearGradient id="g" x1="0" y1="0" x2="0.6" y2="1"><stop offset="0" stop-color="#8F68FF"/><stop offset="1" stop-color="#5B2FD6"/></linearGradient></defs>
  <rect x="4" y="4" width="492" height="632" rx="56" fill="url(#g)" stroke="#E4FF5F" stroke-width="8"/>
  <path d="M40 600 320 40M180 620 460 90" stroke="#fff" stroke-opacity="0.08" stroke-width="50"/>`;
const pop = (start, size) =>
  moving([start, 0, 0, 100], [start + 10, size * 1.12, size * 1.12, 100], [start + 17, size, size, 100]);
write(
  'firstPurchaseTemplate',
  250,
  320,
  90,
  [
    layer(
      2,
      { position: [82, 76, 0], anchor: [150, 150, 0], scale: pop(12, 28), opacity: leaving },
      { refId: 'image_1', ...circleMask(300) },
    ),
    shape({ position: [82, 76, 0], scale: pop(12, 100), opacity: leaving }, [
      ellipse(92),
      fill(colours.lime),
    ]),
    layer(
      2,
      { position: [140, 158, 0], anchor: [150, 150, 0], scale: pop(6, 48), opacity: leaving },
      { refId: 'image_2', ...circleMask(300) },
    ),
    shape({ position: [140, 158, 0], scale: pop(6, 100), opacity: leaving }, [
      ellipse(152),
      fill(colours.white),
    ]),
    text('BUYER_NAME', 20, colours.lime, { position: [125, 264, 0], opacity: leaving }),
    text('PRODUCT_NAME', 13, colours.white, { position: [125, 288, 0], opacity: leaving }),
    layer(
      2,
      { position: [125, 160, 0], anchor: [250, 320, 0], scale: pop(0, 50), opacity: leaving },
      { refId: 'image_0' },
    ),
  ],
  [await picture('image_0', 500, 640, card), slot('image_1', 300), slot('image_2', 300)],
);

const RATE = 22050;
const notes = [
  [0, 1318.5],
  [0.09, 1975.5],
];
const samples = Int16Array.from({ length: RATE * 0.9 }, (_, index) => {
  const time = index / RATE;
  const sound = notes.map(([start, pitch]) => {
    const since = time - start;
    if (since < 0) return 0;
    const ring = (partial, loud, fade) =>
      loud * Math.sin(2 * Math.PI * pitch * partial * since) * Math.exp(-since * fade);
    return Math.min(1, since * 400) * (ring(1, 0.3, 6) + ring(2.76, 0.08, 14) + ring(5.4, 0.03, 26));
  });
  return 32767 * (sound[0] + sound[1]) * Math.min(1, (0.9 - time) * 20);
});
const header = Buffer.alloc(44);
header.write('RIFF');
header.writeUInt32LE(36 + samples.byteLength, 4);
header.write('WAVEfmt ', 8);
header.writeUInt32LE(16, 16);
header.writeUInt16LE(1, 20);
header.writeUInt16LE(1, 22);
header.writeUInt32LE(RATE, 24);
header.writeUInt32LE(RATE * 2, 28);
header.writeUInt16LE(2, 32);
header.writeUInt16LE(16, 34);
header.write('data', 36);
header.writeUInt32LE(samples.byteLength, 40);
writeFileSync(`${FOLDER}/ding.wav`, Buffer.concat([header, Buffer.from(samples.buffer)]));
