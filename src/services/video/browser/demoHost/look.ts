import { type ProductKind, productKinds } from './products';

/** Everything that makes one drawn show differ from another. */
export interface Look {
  skin: string;
  hair: string;
  hairStyle: 'bob' | 'bun' | 'curls' | 'short' | 'long';
  hasGlasses: boolean;
  top: string;
  apron: string;
  wall: [light: string, dark: string];
  accent: string;
  mural: 'arch' | 'sun' | 'stripes';
  products: ProductKind;
}

const palettes: Pick<Look, 'wall' | 'accent' | 'top' | 'apron'>[] = [
  { wall: ['#f6dcc4', '#dd9f80'], accent: '#2f6f73', top: '#fbf3e6', apron: '#2f6f73' },
  { wall: ['#cfe3dc', '#7fae9f'], accent: '#e2725b', top: '#f3c9a6', apron: '#b4513f' },
  { wall: ['#dcd6f0', '#9a8cc9'], accent: '#f2b84b', top: '#fdf0d2', apron: '#5b4a94' },
  { wall: ['#cfe0f1', '#86a9d0'], accent: '#f08a6c', top: '#f7e7d8', apron: '#34568b' },
  { wall: ['#f7d9dc', '#d98f9c'], accent: '#3d7a6b', top: '#ffffff', apron: '#a8435a' },
  { wall: ['#f4e2b8', '#d9ac5f'], accent: '#7a4b8c', top: '#e9eef2', apron: '#3f5f4c' },
];
const people: Pick<Look, 'skin' | 'hair'>[] = [
  { skin: '#f6cfb2', hair: '#d9a95b' },
  { skin: '#f6cfb2', hair: '#7a4526' },
  { skin: '#f2c4a0', hair: '#b9643a' },
  { skin: '#e9b38c', hair: '#2b1d1a' },
  { skin: '#e3a878', hair: '#4a2c20' },
  { skin: '#cf9463', hair: '#1d1c26' },
  { skin: '#b27747', hair: '#2b1d1a' },
  { skin: '#8a5632', hair: '#1f1715' },
  { skin: '#8a5632', hair: '#5a2f1f' },
  { skin: '#6b4027', hair: '#1d1c26' },
];
const hairStyles: Look['hairStyle'][] = ['bob', 'bun', 'curls', 'short', 'long'];
const murals: Look['mural'][] = ['arch', 'sun', 'stripes'];

/** The same name always gives the same numbers between 0 and 1. */
const randomFrom = (name: string) => {
  let state = 0;
  for (const letter of name) state = Math.imul(state ^ letter.charCodeAt(0), 0x9e3779b1) + 1;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
};

export const lookOf = (show: string): Look => {
  const random = randomFrom(show);
  const any = <T>(choices: T[]) => choices[Math.floor(random() * choices.length)] as T;
  const named = productKinds.find(({ words }) => words.test(show));
  return {
    ...any(palettes),
    ...any(people),
    hairStyle: any(hairStyles),
    hasGlasses: random() < 0.3,
    mural: any(murals),
    products: named ?? any(productKinds),
  };
};
