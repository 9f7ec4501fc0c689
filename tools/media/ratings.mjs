// node tools/media/ratings.mjs: the five faces with which buyers rate an order
import sharp from 'sharp';
import { BLEED, box, dark, group, light, line, oval, path, picture, radial } from './pen.mjs';

const INK = '#5a3210';
const both = (draw) => draw(-1) + draw(1);
const eyes = (draw) => both((side) => draw(96 + side * 30));
const smilingEye = (x) => line(`M${x - 13} 84 Q${x} 66 ${x + 13} 84`, INK, 8);
const cheeks = both((side) => oval(96 + side * 54, 108, 13, 9, '#ff7d6b', { opacity: 0.45 }));
const heart = (x) =>
  path(`M${x} 102 C${x - 40} 76 ${x - 20} 48 ${x} 66 C${x + 20} 48 ${x + 40} 76 ${x} 102 Z`, '#f0335c') +
  oval(x - 9, 68, 4, 5, '#ffffff', { opacity: 0.7 });

const faces = [
  [
    eyes((x) => oval(x, 78, 17, 19, '#ffffff') + oval(x + 5, 66, 8, 8, INK)),
    line('M70 132 H122', INK, 8),
    line('M54 50 Q66 42 78 48 M114 48 Q126 42 138 50', INK, 6),
  ],
  [
    eyes((x) => oval(x, 82, 8, 11, INK)),
    line('M72 136 Q96 118 120 136', INK, 8),
    path('M150 34 C166 58 170 68 158 76 C144 82 134 70 150 34 Z', '#58b9f5'),
    oval(153, 64, 4, 6, '#ffffff', { opacity: 0.7 }),
  ],
  [cheeks, eyes(smilingEye), line('M76 122 Q96 138 116 122', INK, 8)],
  [
    cheeks,
    eyes((x) => oval(x, 76, 8, 12, INK)),
    path('M58 106 Q96 118 134 106 Q130 152 96 152 Q62 152 58 106 Z', INK),
    box(70, 110, 52, 11, 5, '#ffffff'),
  ],
  [
    eyes(heart),
    path('M60 114 Q96 126 132 114 Q126 154 96 154 Q66 154 60 114 Z', INK),
    oval(96, 146, 18, 8, '#f0335c'),
  ],
];

const skin = '#ffcb3d';
for (const [i, face] of faces.entries()) {
  const svg = picture(192, 192, () =>
    group(
      {},
      oval(96, 96, 88, 88, radial([0.38, 0.3, 0.8], light(skin, 0.45), skin, dark('#f59a1b', 0.05))),
      face,
    ),
  );
  await sharp(Buffer.from(svg))
    .extract({ left: BLEED, top: BLEED, width: 192, height: 192 })
    .resize(144)
    .png({ palette: true, quality: 90 })
    .toFile(`src/appComponents/orders/assets/rating_${i + 1}.png`);
}
