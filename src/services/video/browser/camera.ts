import { BehaviorSubject } from 'rxjs';

interface CameraPicture {
  stream: MediaStream;
  facesUser: boolean;
}

class Camera {
  readonly picture$ = new BehaviorSubject<CameraPicture | null>(null);
  /** Called when the browser itself has closed the camera or the microphone, instead of `stop`. */
  onLost = () => {};
  size: MediaTrackConstraints = {};
  private facesUser = true;
  private muted = false;
  private noiseSuppression = false;
  private attempt = 0;

  async start() {
    const attempt = ++this.attempt;
    const { facesUser, noiseSuppression } = this;
    const stream = await navigator.mediaDevices.getUserMedia({
      video: { ...this.size, facingMode: facesUser ? 'user' : 'environment' },
      audio: { noiseSuppression, echoCancellation: true },
    });
    if (attempt !== this.attempt) {
      for (const track of stream.getTracks()) track.stop();
      return;
    }
    // Stop the previous stream. Without a reference to it, its camera could never be closed.
    for (const track of this.tracks()) track.stop();
    for (const track of stream.getAudioTracks()) track.enabled = !this.muted;
    for (const track of stream.getTracks())
      track.onended = () => {
        if (stream !== this.picture$.value?.stream) return;
        this.stop();
        this.onLost();
      };
    this.picture$.next({ stream, facesUser });
  }

  stop() {
    this.attempt++;
    for (const track of this.tracks()) track.stop();
    this.picture$.next(null);
  }

  /** Switches between the front and the back camera. Stops one first, as phones can't open both at the same time. */
  async flip() {
    if (!this.picture$.value) return;
    this.facesUser = !this.facesUser;
    for (const track of this.tracks()) track.stop();
    await this.start();
  }

  mute(muted: boolean) {
    this.muted = muted;
    for (const track of this.tracks('audio')) track.enabled = !muted;
  }

  async suppressNoise(on: boolean) {
    this.noiseSuppression = on;
    for (const track of this.tracks('audio')) await track.applyConstraints({ noiseSuppression: on });
  }

  /** Does nothing with a camera that can't zoom, like that of most computers. */
  async zoom(factor: number) {
    for (const track of this.tracks('video')) {
      const { zoom } = track.getCapabilities() as { zoom?: { min: number; max: number } };
      if (!zoom) continue;
      const within = Math.min(zoom.max, Math.max(zoom.min, factor));
      await track.applyConstraints({ advanced: [{ zoom: within } as MediaTrackConstraintSet] });
    }
  }

  private tracks(kind?: 'audio' | 'video') {
    const tracks = this.picture$.value?.stream.getTracks() ?? [];
    return kind ? tracks.filter((track) => track.kind === kind) : tracks;
  }
}

/** This device's camera and microphone. */
export const camera = new Camera();
