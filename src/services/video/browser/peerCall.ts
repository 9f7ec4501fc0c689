const GATHERING_TIMEOUT = 1000;

/** One end of a WebRTC connection that carries a stream from one browser window to another. */
export class PeerCall {
  /** What the other side sends. */
  readonly stream = new MediaStream();
  private readonly connection = new RTCPeerConnection();

  constructor(onFailed: () => void) {
    this.connection.ontrack = ({ track }) => this.stream.addTrack(track);
    this.connection.onconnectionstatechange = () => {
      if (this.connection.connectionState === 'failed') onFailed();
    };
  }

  offer(stream: MediaStream) {
    for (const track of stream.getTracks()) this.connection.addTrack(track, stream);
    return this.describe();
  }

  async answer(offer: string) {
    await this.connection.setRemoteDescription({ type: 'offer', sdp: offer });
    return this.describe();
  }

  accept(answer: string) {
    return this.connection.setRemoteDescription({ type: 'answer', sdp: answer });
  }

  /** Replaces the stream that is sent, for example after a switch of cameras, without a new call. */
  async replace(stream: MediaStream) {
    const replaced = this.connection.getSenders().map((sender) => {
      const track = stream.getTracks().find(({ kind }) => kind === sender.track?.kind);
      return track && sender.replaceTrack(track);
    });
    await Promise.all(replaced);
  }

  hangUp() {
    this.connection.close();
  }

  /** Returns this side's description with its network addresses, so that a call takes only one message each way. */
  private async describe() {
    await this.connection.setLocalDescription();
    if (this.connection.iceGatheringState !== 'complete')
      await new Promise<void>((resolve) => {
        const timeout = setTimeout(resolve, GATHERING_TIMEOUT);
        this.connection.onicegatheringstatechange = () => {
          if (this.connection.iceGatheringState !== 'complete') return;
          clearTimeout(timeout);
          resolve();
        };
      });
    return this.connection.localDescription?.sdp ?? '';
  }
}
