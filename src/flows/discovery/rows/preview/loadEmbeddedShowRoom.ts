/** Phones never need it: there the row opens the show room itself. */
export const loadEmbeddedShowRoom = () => import('./EmbeddedShowRoom');
