import { BehaviorSubject } from 'rxjs';

interface CameraPicture {
  stream: MediaStream;
  facesUser: boolean;
}

class Camera {
  readonly picture$ = new BehaviorSubject<CameraPicture | null>(null);
  /**
   * Called when the browser has closed the camera or the microphone. All browsers do so when the device is unplugged.
   * Safari also does so when the user leaves the page, even if the Back button restores it.
   */
  onLost = () => {};
  /** Called when the microphone is unplugged after the camera has been given up. */
  onSilent = () => {};
  size: MediaTrackConstraints = {};
  private facesUser = true;
  private muted = false;
  private noiseSuppression = false;
  private attempt = 0;

  async start() {
    const attempt = ++this.attempt;
    const { facesUser, noiseSuppression } = this;
    let stream: MediaStream;
    try {
      stream = await navigator.mediaDevices.getUserMedia({
        video: { ...this.size, facingMode: facesUser ? 'user' : 'environment' },
        audio: { noiseSuppression, echoCancellation: true },
      });
    } catch (failure) {
      if (attempt !== this.attempt) return;
      this.giveUp();
      throw failure;
    }
    if (attempt !== this.attempt) {
      for (const track of stream.getTracks()) track.stop();
      return;
    }
    // Stop the previous stream. Without a reference to it, its camera could never be closed.
    this.close();
    for (const track of stream.getAudioTracks()) track.enabled = !this.muted;
    for (const track of stream.getTracks())
      track.onended = () => {
        this.close('video');
        this.onLost();
      };
    this.picture$.next({ stream, facesUser });
  }

  stop() {
    this.attempt++;
    this.close();
    this.picture$.next(null);
  }

  /** Leaves a lost camera closed. If the microphone still works, it stays open, so that a guest can still talk. */
  giveUp() {
    const sound = this.tracks('audio').find(({ readyState }) => readyState === 'live');
    if (!sound) return this.stop();
    // Not `onLost`, which could open the camera again long after the guest was told that it is off.
    sound.onended = () => {
      this.stop();
      this.onSilent();
    };
  }

  /**
   * Switches between the front and the back camera. Stops one first, as phones can't open both at the same time. After
   * the camera was lost, this opens it again.
   */
  async flip() {
    this.facesUser = !this.facesUser;
    this.close('video');
    try {
      await this.start();
    } catch (failure) {
      // Makes the engine open the previous camera again.
      this.facesUser = !this.facesUser;
      this.onLost();
      throw failure;
    }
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
      // Firefox before 132 has no `getCapabilities`.
      const { zoom } = (track.getCapabilities?.() ?? {}) as { zoom?: { min: number; max: number } };
      if (!zoom) continue;
      const within = Math.min(zoom.max, Math.max(zoom.min, factor));
      await track.applyConstraints({ advanced: [{ zoom: within } as MediaTrackConstraintSet] });
    }
  }

  private close(kind?: 'video') {
    // Remove all handlers first: the browser may already have ended other tracks, whose events come later.
    for (const track of this.tracks()) track.onended = null;
    for (const track of this.tracks(kind)) track.stop();
  }

  private tracks(kind?: 'audio' | 'video') {
    const tracks = this.picture$.value?.stream.getTracks() ?? [];
    return kind ? tracks.filter((track) => track.kind === kind) : tracks;
  }
}

/** This device's camera and microphone. */
export const camera = new Camera();
