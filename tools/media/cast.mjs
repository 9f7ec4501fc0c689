/** All users with a picture: the background colour, and how they look. */
export const cast = {
  // Sellers
  mossandclay: [
    '#a9c6b4',
    {
      skin: '#f1c7a4',
      hair: '#b5482e',
      style: 'bun',
      top: 'apron',
      colour: '#f1e6d6',
      lashes: true,
      earrings: '#e0b25a',
    },
  ],
  courtsidekicks: [
    '#f2b27a',
    { skin: '#6f432b', hair: '#181419', style: 'curly', top: 'crew', colour: '#2f3a58', mouth: 'laugh' },
  ],
  cardharbor: [
    '#8fb3d4',
    {
      skin: '#f6d3b8',
      hair: '#d9a75a',
      style: 'crop',
      beard: true,
      glasses: 'round',
      top: 'collar',
      colour: '#c95f4a',
    },
  ],
  juniperandhide: [
    '#e8b8a4',
    {
      skin: '#c98d63',
      hair: '#2a1d1a',
      style: 'waves',
      top: 'vee',
      colour: '#3f6b5c',
      lashes: true,
      earrings: '#e0b25a',
    },
  ],
  secondminute: [
    '#b9c3d6',
    { skin: '#e8b48f', hair: '#e9e4dc', style: 'quiff', top: 'turtle', colour: '#34406b', glasses: 'square' },
  ],
  cuddlepost: [
    '#f3cf8a',
    {
      skin: '#f6d3b8',
      hair: '#2a1d1a',
      style: 'fringe',
      top: 'crew',
      colour: '#c58bd6',
      lashes: true,
      mouth: 'laugh',
    },
  ],
  oakandwhistle: [
    '#b7cfa8',
    { skin: '#f1c7a4', hair: '#8a5430', style: 'crop', beard: true, top: 'apron', colour: '#d9694f' },
  ],
  lowhum: [
    '#c3b2dc',
    { skin: '#9c6340', hair: '#181419', style: 'long', top: 'turtle', colour: '#e0a03c', lashes: true },
  ],
  shutterattic: [
    '#dcb58c',
    {
      skin: '#e8b48f',
      hair: '#8a5430',
      wrap: 'cap',
      wrapColour: '#5f7a52',
      top: 'collar',
      colour: '#6f5a48',
      beard: true,
    },
  ],
  loomhouse: [
    '#f0a58a',
    {
      skin: '#5a3522',
      hair: '#181419',
      style: 'afro',
      top: 'crew',
      colour: '#e0a03c',
      lashes: true,
      earrings: '#f4efe6',
      mouth: 'laugh',
    },
  ],
  northfold: [
    '#9fc4cf',
    {
      skin: '#c98d63',
      hair: '#2a1d1a',
      wrap: 'beanie',
      wrapColour: '#d9694f',
      top: 'crew',
      colour: '#3f6f9a',
    },
  ],
  fernstreet: [
    '#bcd8a8',
    { skin: '#9c6340', hair: '#4a2d20', style: 'braids', top: 'apron', colour: '#f3cf7a', lashes: true },
  ],
  dewpoint: [
    '#cfe0d8',
    {
      skin: '#f6d3b8',
      hair: '#181419',
      style: 'bob',
      top: 'vee',
      colour: '#8fae9b',
      lashes: true,
      earrings: '#f4efe6',
    },
  ],
  velvethour: [
    '#ef9fa6',
    {
      skin: '#f1c7a4',
      hair: '#6b2f2a',
      style: 'long',
      top: 'vee',
      colour: '#2a2433',
      lashes: true,
      earrings: '#c9344a',
    },
  ],
  paperlantern: [
    '#e3c9a0',
    {
      skin: '#c98d63',
      hair: '#2a1d1a',
      style: 'quiff',
      beard: true,
      glasses: 'round',
      top: 'collar',
      colour: '#2f5d62',
    },
  ],
  sunnysiderecords: [
    '#f4c06a',
    { skin: '#9c6340', hair: '#181419', style: 'afro', top: 'collar', colour: '#e2694f', glasses: 'square' },
  ],
  copperkettle: [
    '#d8c3a5',
    {
      skin: '#f1c7a4',
      hair: '#e9e4dc',
      style: 'bob',
      top: 'apron',
      colour: '#7a4468',
      glasses: 'round',
      lashes: true,
    },
  ],
  littleorbit: [
    '#b4cde0',
    {
      skin: '#c98d63',
      wrap: 'scarf',
      wrapColour: '#d99aa6',
      hair: '#2a1d1a',
      top: 'crew',
      colour: '#7a3f5a',
      lashes: true,
    },
  ],
  glowroom: [
    '#cdb9dc',
    { skin: '#f6d3b8', hair: '#d9a75a', style: 'braids', top: 'turtle', colour: '#9a86b8', lashes: true },
  ],
  pocketarcade: [
    '#8fd0c2',
    {
      skin: '#e8b48f',
      hair: '#4a2d20',
      style: 'curly',
      top: 'crew',
      colour: '#7d6bc4',
      glasses: 'square',
      mouth: 'laugh',
    },
  ],

  // Buyers
  ada: [
    '#f2b7a0',
    { skin: '#e8b48f', hair: '#4a2d20', style: 'ponytail', top: 'crew', colour: '#3f7f93', lashes: true },
  ],
  marcus: ['#a9c4e0', { skin: '#6f432b', hair: '#181419', style: 'crop', top: 'collar', colour: '#f1e6d6' }],
  wren: ['#d6cfa0', { skin: '#f6d3b8', hair: '#b5482e', style: 'curly', top: 'turtle', colour: '#4f7362' }],
  devika: [
    '#e6a9bd',
    {
      skin: '#9c6340',
      hair: '#2a1d1a',
      style: 'waves',
      top: 'vee',
      colour: '#d9513c',
      lashes: true,
      mouth: 'laugh',
    },
  ],
  olu: [
    '#b6d3b0',
    {
      skin: '#5a3522',
      hair: '#181419',
      style: 'bald',
      beard: true,
      top: 'crew',
      colour: '#e0a03c',
      mouth: 'laugh',
    },
  ],
  june: [
    '#d2c0e6',
    {
      skin: '#f1c7a4',
      hair: '#e9e4dc',
      style: 'bun',
      top: 'collar',
      colour: '#5f8fa8',
      glasses: 'round',
      lashes: true,
    },
  ],
  tomas: [
    '#f3cd8c',
    { skin: '#c98d63', hair: '#2a1d1a', wrap: 'cap', wrapColour: '#34406b', top: 'crew', colour: '#f4efe6' },
  ],
  hana: [
    '#a8d5d0',
    { skin: '#f6d3b8', hair: '#181419', style: 'puffs', top: 'crew', colour: '#f2a65a', lashes: true },
  ],
  felix: ['#e9bfa0', { skin: '#f1c7a4', hair: '#d9a75a', style: 'quiff', top: 'vee', colour: '#6f9a5d' }],
  zola: [
    '#f1a98f',
    {
      skin: '#6f432b',
      hair: '#4a2d20',
      style: 'braids',
      top: 'turtle',
      colour: '#f3cf7a',
      lashes: true,
      earrings: '#e0b25a',
    },
  ],
};
