/** Loaded on demand: the phone layout doesn't need it, because its rows open the full-screen show room. */
export const loadEmbeddedShowRoom = async () => ({
  default: (await import('@/flows/showcase/room/EmbeddedShowRoom')).EmbeddedShowRoom,
});
