import { createRef } from 'react';
import { Platform } from 'react-native';
import { BehaviorSubject, Subject } from 'rxjs';
import type { WayIn } from '@/domain/show/onAir';
import type { ShowCaseContextVariables } from './ShowCaseNavigatorContext';

export const generateContextVariables = (wayIn: WayIn = 'opened'): ShowCaseContextVariables => ({
  muted$: new BehaviorSubject(Platform.OS === 'web'),
  commentInput: createRef(),
  commentText$: new BehaviorSubject(''),
  commentMentions$: new BehaviorSubject<ShowCaseContextVariables['commentMentions$']['value']>([]),
  commentsCache: { current: [] },
  isPresentingActions: new BehaviorSubject(false),
  sheetScreens$: new BehaviorSubject<ShowCaseContextVariables['sheetScreens$']['value']>([]),
  actions: createRef(),
  canvasRef: createRef(),
  lastShippingMode$: new BehaviorSubject<ShowCaseContextVariables['lastShippingMode$']['value']>(undefined),
  loopbackAudioMixing$: new Subject(),
  animationsRef: createRef(),
  foregroundAnimationsRef: createRef(),
  skipPauseShowCallOnNext: new BehaviorSubject<ShowCaseContextVariables['skipPauseShowCallOnNext']['value']>(
    undefined,
  ),
  wayIn,
  rtcToken$: new BehaviorSubject<ShowCaseContextVariables['rtcToken$']['value']>(null),
  connectedNtf$: new BehaviorSubject<string | null>(null),
  localComments$: new BehaviorSubject<ShowCaseContextVariables['localComments$']['value']>([]),
  commentsUpvoteCount$: new BehaviorSubject({}),
  pauseStreamUntilUserSignIn$: new BehaviorSubject(false),
  localStreamingPoorQuality$: new BehaviorSubject(false),
  displayFollowSellerUpSell$: new Subject(),
  offerWonItem: createRef(),
  pipCanvasRef: createRef(),
  tolvPurchaseAnimationRef: createRef(),
});
