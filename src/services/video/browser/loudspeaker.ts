/** Plays the sound of all streams, apart from their pictures: those may come and go. */
export class Loudspeaker {
  private readonly players = new Map<MediaStream, HTMLAudioElement>();
  private muted = false;

  add(stream: MediaStream) {
    const player = new Audio();
    player.srcObject = stream;
    this.players.set(stream, player);
    this.play();
  }

  remove(stream: MediaStream) {
    const player = this.players.get(stream);
    if (player) player.srcObject = null;
    this.players.delete(stream);
  }

  mute(muted: boolean) {
    this.muted = muted;
    this.play();
  }

  private readonly play = () => {
    for (const player of this.players.values()) {
      player.muted = this.muted;
      player.play().catch((error: DOMException) => {
        // Browsers allow sound only after a first touch of the page.
        if (error.name === 'NotAllowedError') addEventListener('click', this.play, { once: true });
      });
    }
  };
}
