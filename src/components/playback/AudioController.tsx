import { createContext, type PropsWithChildren, use, useEffect } from 'react';
import { Platform } from 'react-native';
import { BehaviorSubject, distinctUntilChanged, skip } from 'rxjs';
import { useStableRef } from '@/services/observables/useStableRef';

export interface AudioControls {
  /** The surface wants to play. */
  play$: BehaviorSubject<boolean>;
  muted$: BehaviorSubject<boolean>;
  /** Grows with each surface that comes: of two pages, the later one lies on top. */
  order: number;
  /** Muted only for as long as an inner surface plays. */
  isLent?: boolean;
}

export const AudioControllerContext = createContext<AudioControls | undefined>(undefined);

/** The inner surface takes the sound, and gives it back when it goes, unless the user muted it meanwhile. */
const borrowSound = (outer: AudioControls, inner: AudioControls) => {
  let borrowed = false;
  let givesBack = false;
  const take = () => {
    borrowed = givesBack = !outer.muted$.value;
    if (borrowed) {
      outer.isLent = true;
      outer.muted$.next(true);
    }
  };
  const giveBack = () => {
    if (!borrowed || !givesBack) return;
    outer.isLent = false;
    outer.muted$.next(false);
  };
  take();
  const muting = inner.muted$.pipe(distinctUntilChanged(), skip(1)).subscribe((muted) => {
    if (muted && !outer.muted$.value) outer.muted$.next(true);
    givesBack = !muted && borrowed;
    if (borrowed) outer.isLent = givesBack;
  });
  const playing = inner.play$
    .pipe(distinctUntilChanged(), skip(1))
    .subscribe((plays) => (plays ? take() : giveBack()));
  return () => {
    muting.unsubscribe();
    playing.unsubscribe();
    giveBack();
  };
};

let lastOrder = 0;

/** Of surfaces that stand inside each other, only the innermost is heard. */
export const AudioController = ({ children }: PropsWithChildren) => {
  const outer = use(AudioControllerContext);
  const inner = useStableRef<AudioControls>(() => ({
    play$: new BehaviorSubject(true),
    // Browsers refuse to start a video with sound.
    muted$: new BehaviorSubject(outer ? outer.muted$.value && !outer.isLent : Platform.OS === 'web'),
    order: ++lastOrder,
  }));
  useEffect(() => outer && borrowSound(outer, inner), [outer, inner]);
  return <AudioControllerContext value={inner}>{children}</AudioControllerContext>;
};
