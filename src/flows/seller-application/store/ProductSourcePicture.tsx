import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

const tiles = [
  { x: 12, y: 46, turn: -7, card: '#fff' },
  { x: 86, y: 30, turn: 4, card: '#cf0' },
  { x: 160, y: 40, turn: -3, card: '#fff' },
  { x: 234, y: 28, turn: 6, card: '#b9a2ff' },
  { x: 308, y: 44, turn: -5, card: '#fff' },
];

const products = [
  <Path key="shirt" d="M19 26l10-6c3 5 9 5 12 0l10 6-6 10-4-2v24H29V34l-4 2Z" fill="#63f" />,
  <G key="mug">
    <Path d="M48 32h5a7 7 0 0 1 0 15h-5" stroke="#111" strokeWidth={4} />
    <Path d="M20 26h28v23a7 7 0 0 1-7 7H27a7 7 0 0 1-7-7Z" fill="#111" />
  </G>,
  <G key="bag">
    <Path d="M27 32v-5a8 8 0 0 1 16 0v5" stroke="#fc344d" strokeWidth={4} />
    <Path d="M19 31h32l3 27H16Z" fill="#fc344d" />
  </G>,
  <G key="headphones">
    <Path d="M19 46v-7a16 16 0 0 1 32 0v7" stroke="#111" strokeWidth={4} />
    <Rect x={15} y={42} width={10} height={16} rx={5} fill="#111" />
    <Rect x={45} y={42} width={10} height={16} rx={5} fill="#111" />
  </G>,
  <G key="plant">
    <Path d="M35 42c-2-12-10-16-17-16 0 9 6 16 17 16Zm0 0c1-15 8-21 17-22 1 12-5 21-17 22Z" fill="#1e8544" />
    <Path d="M24 43h22l-3 16H27Z" fill="#f2690d" />
  </G>,
];

/** A picture of some products from the catalog, as wide as the page. */
export const ProductSourcePicture = ({ width }: { width: number }) => (
  <Svg width={width} height={(width * 168) / 395} viewBox="0 0 395 168" fill="none">
    <Rect width={395} height={168} fill="#191c08" />
    <Circle cx={197} cy={190} r={150} fill="#232809" />
    {tiles.map(({ x, y, turn, card }, index) => (
      <G key={x} transform={`translate(${x} ${y}) rotate(${turn} 35 42)`}>
        <Rect width={70} height={92} rx={12} fill={card} />
        {products[index]}
        <Rect x={15} y={70} width={40} height={5} rx={2.5} fill="#00000033" />
        <Rect x={15} y={79} width={24} height={5} rx={2.5} fill="#00000022" />
      </G>
    ))}
  </Svg>
);
