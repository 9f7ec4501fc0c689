/** Safari goes on playing through those that a touch has started, and through no new ones. */
const idle: HTMLAudioElement[] = [];

/** Plays the sound of all streams, apart from their pictures: those may come and go. */
export class Loudspeaker {
  private readonly players = new Map<MediaStream, HTMLAudioElement>();
  private muted = false;

  add(stream: MediaStream) {
    const player = idle.pop() ?? new Audio();
    // So Firefox goes on when the sound was away, as after a lost line. Safari has to be started again.
    player.autoplay = true;
    player.srcObject = stream;
    this.players.set(stream, player);
  }

  remove(stream: MediaStream) {
    const player = this.players.get(stream);
    if (player) {
      player.srcObject = null;
      idle.push(player);
    }
    this.players.delete(stream);
  }

  mute(muted: boolean) {
    this.muted = muted;
    this.play();
  }

  readonly play = () => {
    for (const player of this.players.values()) {
      player.muted = this.muted;
      player.play().catch((error: DOMException) => {
        // Browsers allow sound only after a touch of the page. Buttons keep theirs to themselves.
        if (error.name === 'NotAllowedError')
          addEventListener('click', this.play, { once: true, capture: true });
      });
    }
  };
}
