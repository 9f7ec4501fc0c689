import { Subject, take } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { onLogout } from '@/services/session/onLogout';
import AppStorage, { Key } from '@/services/storage/AppStorage';

const debug = makeDebug('onboarding:state', isDebugEnabled('legacyOnboarding'));

/**
 * "session": the steps are shown only once until the app restarts or the user logs out. "request": they are shown each
 * time they are requested.
 */
export type OnboardingScope = 'session' | 'request';
/** The occasion on which the user is asked for missing details. */
export type OnboardingScene =
  'app-open' | 'comment' | 'guest-signup' | 'account-creation' | 'user-preferences';

export interface StepScreen {
  flow: '_auth' | '_onboarding';
  screen: string;
}
/** The focused route, as the navigation container returns it. */
interface FocusedRoute {
  name: string;
  params?: object;
  /** The path of the link that opened the route. */
  path?: string;
}
interface PresentationTracing {
  requested: boolean;
  presented: boolean;
}
type SellerDetectionState =
  { status: 'pending' } | { status: 'detected'; sellerCode: string | undefined; path: string | undefined };

/** The initial state, to which a logout returns. */
const untouched = () => ({
  launchCount: 0,
  campaignId: null as string | null,
  sellerDetection: { status: 'pending' } as SellerDetectionState,
  hasEnteredInviteCode: false,
  areFlagsReady: false,
  tracings: new Map<OnboardingScope, Map<OnboardingScene, PresentationTracing>>(),
  /**
   * Counts the launches that requested steps since the last sign-in, except those with a campaign, seller link or
   * invite code.
   */
  independentLaunchCount: 0,
  independentLaunchUpdate: undefined as Promise<void> | undefined,
  isNewUserSignup: undefined as boolean | undefined,
});

/**
 * Remembers how this run of the app began and what its user was asked, to decide which onboarding steps may be shown.
 */
export class OnboardingStateManager {
  static readonly shared = new OnboardingStateManager();

  private state = untouched();
  private initialRoute?: FocusedRoute;
  private readonly ready$ = new Subject<void>();
  private readonly showLoaded$ = new Subject<void>();

  /** Whether the last sign-in created the account; undefined if that isn't known. */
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

  /** Only the first route since the app's start counts. */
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

  /** Calls back once, when steps may be shown. If the app was opened with a show, that has to load first. */
  ready(callback: () => void) {
    const notifyReady = () => {
      if (this.initialRoute?.name === 'showcase') this.showLoaded$.pipe(take(1)).subscribe(callback);
      else callback();
    };
    if (this.isReady) notifyReady();
    else this.ready$.pipe(take(1)).subscribe(notifyReady);
  }

  private get isReady() {
    return this.initialRoute !== undefined && this.state.areFlagsReady;
  }

  /** Counts this launch. Further calls return the same promise and don't count it again. */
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

  /** Whether optional steps should wait: the user came by a campaign or seller link, or has entered an invite code. */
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
