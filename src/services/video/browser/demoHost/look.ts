import type { products } from './products';

/** Everything that makes one drawn show differ from another. */
export interface Look {
  skin: string;
  /** The colour of the hair, or of the scarf that covers it. */
  hair: string;
  hairStyle: 'afro' | 'bob' | 'braids' | 'bun' | 'crop' | 'curls' | 'quiff' | 'scarf';
  hasBeard?: boolean;
  hasGlasses?: boolean;
  earrings?: string;
  top: string;
  apron?: string;
  wall: string;
  mural: 'arch' | 'circle' | 'stripes';
  muralColour: string;
  wood: string;
  products: keyof typeof products;
}

/** Sellers of the local backend's seed data, drawn like their profile pictures. */
const hosts: Record<string, Look> = {
  mossandclay: {
    skin: '#f1c7a4',
    hair: '#b5482e',
    hairStyle: 'bun',
    earrings: '#e0b25a',
    top: '#f1e6d6',
    apron: '#35465a',
    wall: '#e8dccb',
    mural: 'arch',
    muralColour: '#a9c09a',
    wood: '#c58f62',
    products: 'pottery',
  },
  courtsidekicks: {
    skin: '#6f432b',
    hair: '#181419',
    hairStyle: 'curls',
    top: '#46547c',
    wall: '#3a4668',
    mural: 'circle',
    muralColour: '#f2a873',
    wood: '#d9694f',
    products: 'sneakers',
  },
  cardharbor: {
    skin: '#f6d3b8',
    hair: '#d9a75a',
    hairStyle: 'crop',
    hasBeard: true,
    hasGlasses: true,
    top: '#c95f4a',
    wall: '#3d4d7a',
    mural: 'circle',
    muralColour: '#566a9c',
    wood: '#8a5f4a',
    products: 'cards',
  },
  fernstreet: {
    skin: '#9c6340',
    hair: '#4a2d20',
    hairStyle: 'braids',
    top: '#f3cf7a',
    apron: '#35465a',
    wall: '#d3e2c4',
    mural: 'arch',
    muralColour: '#b9d2a6',
    wood: '#c58f62',
    products: 'plants',
  },
  littleorbit: {
    skin: '#c98d63',
    hair: '#d99aa6',
    hairStyle: 'scarf',
    top: '#7a3f5a',
    wall: '#f3d3cc',
    mural: 'stripes',
    muralColour: '#fbe6e0',
    wood: '#dba393',
    products: 'jewels',
  },
  loomhouse: {
    skin: '#5a3522',
    hair: '#181419',
    hairStyle: 'afro',
    earrings: '#f4efe6',
    top: '#e0a03c',
    wall: '#f0c2a2',
    mural: 'circle',
    muralColour: '#e2694f',
    wood: '#a5623f',
    products: 'clothes',
  },
  secondminute: {
    skin: '#e8b48f',
    hair: '#e9e4dc',
    hairStyle: 'quiff',
    hasGlasses: true,
    top: '#34406b',
    wall: '#c6cfde',
    mural: 'circle',
    muralColour: '#8fa3c4',
    wood: '#4a3a34',
    products: 'watches',
  },
  cuddlepost: {
    skin: '#f6d3b8',
    hair: '#2a1d1a',
    hairStyle: 'bob',
    top: '#c58bd6',
    wall: '#f0b9a8',
    mural: 'stripes',
    muralColour: '#f5c9ba',
    wood: '#e3b98a',
    products: 'plush',
  },
  pocketarcade: {
    skin: '#e8b48f',
    hair: '#4a2d20',
    hairStyle: 'curls',
    hasGlasses: true,
    top: '#7d6bc4',
    wall: '#3b2f63',
    mural: 'circle',
    muralColour: '#5a4a8f',
    wood: '#4f9f94',
    products: 'games',
  },
  copperkettle: {
    skin: '#f1c7a4',
    hair: '#e9e4dc',
    hairStyle: 'bob',
    hasGlasses: true,
    top: '#f3e6cc',
    apron: '#7a4468',
    wall: '#c98d6b',
    mural: 'arch',
    muralColour: '#e3b98a',
    wood: '#7a4f38',
    products: 'tea',
  },
};

/** Returns the look of a show's host. Shows of other sellers get one of these hosts, and always the same one. */
export const lookOf = (show: string): Look => {
  const known = Object.entries(hosts).find(([seller]) => show.includes(seller));
  const all = Object.values(hosts);
  const sum = [...show].reduce((total, letter) => total + letter.charCodeAt(0), 0);
  return known?.[1] ?? (all[sum % all.length] as Look);
};
