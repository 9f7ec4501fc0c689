import { Observable } from 'rxjs';
import { lookOf } from './look';
import { createScene } from './scene';
import { HEIGHT, WIDTH } from './shop';

const SHARPNESS = 1.5;
const FRAMES_PER_SECOND = 24;

/** A video stream of a drawn host, until the subscriber unsubscribes. All windows show the same moment. */
export const drawDemoHost$ = (show: string) =>
  new Observable<MediaStream>((watcher) => {
    const canvas = document.createElement('canvas');
    canvas.width = WIDTH * SHARPNESS;
    canvas.height = HEIGHT * SHARPNESS;
    const draw = createScene(canvas, lookOf(show));
    const drawNow = () => draw(Date.now() / 1000);
    drawNow();
    const timer = setInterval(() => document.hidden || drawNow(), 1000 / FRAMES_PER_SECOND);
    const stream = canvas.captureStream();
    watcher.next(stream);
    return () => {
      clearInterval(timer);
      for (const track of stream.getTracks()) track.stop();
    };
  });
