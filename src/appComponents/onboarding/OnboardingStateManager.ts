import { Subject, take } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { onLogout } from '@/services/session/onLogout';
import AppStorage, { Key } from '@/services/storage/AppStorage';

const debug = makeDebug('onboarding:state', isDebugEnabled('legacyOnboarding'));

/** "session": its steps are shown once between two logouts. "request": whenever they are asked for. */
export type OnboardingScope = 'session' | 'request';
/** The occasion that asks for steps which a user still lacks. */
export type OnboardingScene =
  'app-open' | 'comment' | 'guest-signup' | 'account-creation' | 'user-preferences';

export interface StepScreen {
  flow: '_auth' | '_onboarding';
  screen: string;
}
/** As the navigation container reports it. */
interface FocusedRoute {
  name: string;
  params?: object;
  /** Of the link that opened it. */
  path?: string;
}
interface PresentationTracing {
  requested: boolean;
  presented: boolean;
}
type SellerDetectionState =
  { status: 'pending' } | { status: 'detected'; sellerCode: string | undefined; path: string | undefined };

/** What a logout forgets. */
const untouched = () => ({
  launchCount: 0,
  campaignId: null as string | null,
  sellerDetection: { status: 'pending' } as SellerDetectionState,
  hasEnteredInviteCode: false,
  areFlagsReady: false,
  tracings: new Map<OnboardingScope, Map<OnboardingScene, PresentationTracing>>(),
  /** Launches since the last sign-in in which steps were asked for and no link or invite code was involved. */
  independentLaunchCount: 0,
  independentLaunchUpdate: undefined as Promise<void> | undefined,
  isNewUserSignup: undefined as boolean | undefined,
});

/** Remembers how this run of the app began and what its user was asked, to decide which steps may be shown. */
export class OnboardingStateManager {
  static readonly shared = new OnboardingStateManager();

  private state = untouched();
  private initialRoute?: FocusedRoute;
  private readonly ready$ = new Subject<void>();
  private readonly showLoaded$ = new Subject<void>();

  /** Whether the last sign-in made the account; undefined where nobody signed in or the sign-in did not tell. */
  get isNewUserSignup() {
    return this.state.isNewUserSignup;
  }

  reset() {
    debug('reset');
    this.state = untouched();
  }

  appLaunchedWithCounter(counter: number) {
    debug('launch %d', counter);
    this.state.launchCount = counter;
  }

  appLaunchedWithCampaign(campaignId: string) {
    debug('campaign %s', campaignId);
    this.state.campaignId = campaignId;
  }

  /** Only the first route of the run counts. */
  appLaunchedWithInitialRoute(route: FocusedRoute) {
    if (this.initialRoute) return;
    debug('initial route %s', route.name);
    this.initialRoute = route;
    this.tryNotifyReady();
    if (route.name !== 'sellerProfile') return;
    const { sellerUrlCode }: { sellerUrlCode?: string } = route.params ?? {};
    this.state.sellerDetection = { status: 'detected', sellerCode: sellerUrlCode, path: route.path };
  }

  async userLoggedIn(isNewUser?: boolean) {
    debug('user logged in, new: %s', isNewUser);
    this.state.isNewUserSignup = isNewUser;
    this.state.independentLaunchCount = 0;
    await AppStorage.storeNumberData(Key.IndependentLaunchCount, 0);
  }

  inviteCodeEntered(code: string) {
    debug('invite code %s', code);
    this.state.hasEnteredInviteCode = true;
  }

  statsigReadyForUserWithProfile(ready: boolean) {
    debug('flags ready: %s', ready);
    this.state.areFlagsReady = ready;
    this.tryNotifyReady();
  }

  showCaseLoaded(show: CurrentShow) {
    if (showInfo(show).exists) this.showLoaded$.next();
  }

  tryNotifyReady() {
    if (this.isReady) this.ready$.next();
  }

  /** Runs the callback once, when steps may be shown: whoever came for a show sees that first. */
  ready(callback: () => void) {
    const handOver = () => {
      if (this.initialRoute?.name === 'showcase') this.showLoaded$.pipe(take(1)).subscribe(callback);
      else callback();
    };
    if (this.isReady) handOver();
    else this.ready$.pipe(take(1)).subscribe(handOver);
  }

  private get isReady() {
    return this.initialRoute !== undefined && this.state.areFlagsReady;
  }

  /** Counts this launch, once. Whoever asks meanwhile waits for the same count. */
  onPreRequestOnboardingSteps() {
    this.state.independentLaunchUpdate ??= this.updateIndependentLaunchCount();
    return this.state.independentLaunchUpdate;
  }

  private async updateIndependentLaunchCount() {
    const { state } = this;
    state.independentLaunchCount = (await AppStorage.getNumberData(Key.IndependentLaunchCount)) ?? 0;
    if (this.matchesCriteriaForDelayOptionals()) return;
    state.independentLaunchCount += 1;
    debug('independent launch %d', state.independentLaunchCount);
    await AppStorage.storeNumberData(Key.IndependentLaunchCount, state.independentLaunchCount);
  }

  /** Whoever came for somebody is not held up with questions. */
  matchesCriteriaForDelayOptionals() {
    return this.cameByInvitation || this.state.hasEnteredInviteCode;
  }

  private get cameByInvitation() {
    return !!this.state.campaignId || this.state.sellerDetection.status === 'detected';
  }

  shouldDelayForOptionalSteps() {
    return this.matchesCriteriaForDelayOptionals() || this.state.independentLaunchCount !== 3;
  }

  shouldDelayForStep(scene: OnboardingScene, { flow, screen }: StepScreen) {
    switch (`${flow}/${screen}`) {
      case '_onboarding/categories':
      case '_onboarding/followStores':
        return scene !== 'account-creation' && scene !== 'user-preferences';
      case '_auth/avatar':
        return this.state.isNewUserSignup === false;
      case '_auth/inviteCode':
        return this.cameByInvitation;
      default:
        return false;
    }
  }

  getTracingStateForScope(
    scope: OnboardingScope,
  ): ReadonlyMap<OnboardingScene, PresentationTracing> | undefined {
    return this.state.tracings.get(scope);
  }

  isOnboardingFlowRequested(scope: OnboardingScope, scene: OnboardingScene) {
    return this.getTracingStateForScope(scope)?.get(scene)?.requested;
  }

  hasOnboardingFlowPresented(scope: OnboardingScope, scene: OnboardingScene) {
    return this.getTracingStateForScope(scope)?.get(scene)?.presented;
  }

  onboardingFlowRequested(scope: OnboardingScope, scene: OnboardingScene) {
    this.onboardingFlowStateChanged(scope, scene, { requested: true });
  }

  onboardingFlowPresented(scope: OnboardingScope, scene: OnboardingScene) {
    this.onboardingFlowStateChanged(scope, scene, { presented: true, requested: false });
  }

  onboardingFlowSkipped(scope: OnboardingScope, scene: OnboardingScene) {
    this.onboardingFlowStateChanged(scope, scene, { requested: false });
  }

  onboardingFlowStateChanged(
    scope: OnboardingScope,
    scene: OnboardingScene,
    patch: Partial<PresentationTracing>,
  ) {
    const scenes = this.state.tracings.get(scope) ?? new Map<OnboardingScene, PresentationTracing>();
    const before = scenes.get(scene) ?? { requested: false, presented: false };
    debug('%s/%s: %o', scope, scene, patch);
    this.state.tracings.set(scope, scenes.set(scene, { ...before, ...patch }));
  }
}

onLogout(() => OnboardingStateManager.shared.reset());
