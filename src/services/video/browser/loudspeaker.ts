/** Audio elements for reuse. Safari blocks a new element until the next touch, but not one that a touch has started. */
const idle: HTMLAudioElement[] = [];

// A show may start long after the last touch, so keep an element ready: `load()` during a touch unlocks it.
addEventListener(
  'click',
  () => {
    if (!idle.length) idle.push(new Audio());
    for (const player of idle) player.load();
  },
  { capture: true },
);

/** Plays the sound of all streams. The sound continues when the views that show their pictures unmount. */
export class Loudspeaker {
  private readonly players = new Map<MediaStream, HTMLAudioElement>();
  private muted = false;

  add(stream: MediaStream) {
    const player = idle.pop() ?? new Audio();
    // Lets Firefox resume once the sound is back after a lost connection. Safari needs another `play()`.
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
        // Browsers allow sound only after a touch of the page. Needs `capture`, as buttons stop the event's
        // propagation.
        if (error.name === 'NotAllowedError')
          addEventListener('click', this.play, { once: true, capture: true });
      });
    }
  };
}
