export const chatColors = {
  page: '#121402',
  sheet: '#262626',
  bubble: '#63636366',
  line: 'rgba(255, 255, 255, 0.15)',
} as const;
