import { createContext, type PropsWithChildren, use, useEffect } from 'react';
import { Platform } from 'react-native';
import { BehaviorSubject, distinctUntilChanged, skip } from 'rxjs';
import { useStableRef } from '@/services/observables/useStableRef';

export interface AudioControls {
  /** Whether this player is meant to play. */
  play$: BehaviorSubject<boolean>;
  muted$: BehaviorSubject<boolean>;
  /** Grows with each new controller: of two open pages, the one with the higher number is on top. */
  order: number;
  /** True while the player is muted only because an inner one plays, and not by the user. */
  isLent?: boolean;
  /** True while `muted$` changes because the browser has refused the sound, and not by the user. */
  isRefused?: boolean;
}

export const AudioControllerContext = createContext<AudioControls | undefined>(undefined);

/** Mutes the outer player while the inner one plays. Unmutes it afterwards, unless the user has muted the inner one. */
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
    if (inner.isRefused) return;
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

/** Holds the sound state of the player inside it. Of nested players, only the innermost that plays is heard. */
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
