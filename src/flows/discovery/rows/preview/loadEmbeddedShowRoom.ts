/** Phones never need it: there the row opens the show room itself. */
export const loadEmbeddedShowRoom = async () => ({
  default: (await import('@/flows/showcase/room/EmbeddedShowRoom')).EmbeddedShowRoom,
});
