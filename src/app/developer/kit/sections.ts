import type { ComponentType } from 'react';

/** The UI kit, piece by piece: "/kit/<name>" shows one, outside production. */
export const kitSections: Record<string, () => Promise<{ default: ComponentType }>> = {
  look: () => import('./Look'),
  buttons: () => import('./Buttons'),
  layout: () => import('./Layout'),
  switches: () => import('./Switches'),
  images: () => import('./Images'),
  icons: () => import('./Icons'),
  forms: () => import('./Forms'),
  cells: () => import('./Cells'),
  lists: () => import('./Lists'),
  avatars: () => import('./Avatars'),
  people: () => import('./People'),
  modals: () => import('./Modals'),
  snackbar: () => import('./Snackbars'),
  sheets: () => import('./Sheets'),
  menus: () => import('./Menus'),
  badges: () => import('./Badges'),
  listings: () => import('./Listings'),
  web: () => import('./WebPages'),
  countdown: () => import('./Countdown'),
  discovery: () => import('./Discovery'),
  video: () => import('./Video'),
  videos: () => import('./Videos'),
  videoCards: () => import('./VideoCards'),
  checkout: () => import('./Checkout'),
};
