import type { ComponentType } from 'react';

/** The UI kit, piece by piece: "/kit/<name>" shows one, outside production. */
export const kitSections: Record<string, () => Promise<{ default: ComponentType }>> = {
  images: () => import('./Images'),
  icons: () => import('./Icons'),
  forms: () => import('./Forms'),
};
