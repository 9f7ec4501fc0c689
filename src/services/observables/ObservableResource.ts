import type { Observable, Subscription } from 'rxjs';

type ResourceState<T> =
  | { type: 'pending'; getPromise(): Promise<T> }
  | { type: 'value'; value: T }
  | { type: 'error'; error: unknown };

const KEPT_UNREAD = 60_000;
/** In ms. Long enough for the error to reach an error boundary, short enough for the next visit to try again. */
const KEPT_FAILED = 1000;

/** One subscription to a source, from which any number of readers take the latest value. */
export class ObservableResource<T> {
  private state: ResourceState<T> = { type: 'pending', getPromise: () => this.firstValue() };
  private promise?: Promise<T>;
  private readonly listeners = new Set<() => void>();
  private lastUsedAt = Date.now();
  private readonly subscription: Subscription;

  constructor(source: Observable<T>) {
    this.subscription = source.subscribe({
      next: (value) => this.change({ type: 'value', value }),
      error: (error: unknown) => this.change({ type: 'error', error }),
    });
  }

  /** Returns the current state, which is the same object until a new value or an error arrives. */
  readonly reveal = () => this.state;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
      this.lastUsedAt = Date.now();
    };
  };

  get isOutdated() {
    const unusedFor = Date.now() - this.lastUsedAt;
    if (this.state.type === 'error') return unusedFor > KEPT_FAILED;
    return this.state.type === 'value' && this.listeners.size === 0 && unusedFor > KEPT_UNREAD;
  }

  close() {
    this.subscription.unsubscribe();
  }

  private change(state: ResourceState<T>) {
    // Further values don't count as use: otherwise a document that changes often would stay open for good.
    if (state.type !== this.state.type) this.lastUsedAt = Date.now();
    this.state = state;
    for (const listener of [...this.listeners]) listener();
  }

  private firstValue() {
    this.promise ??= new Promise<T>((resolve, reject) => {
      const unsubscribe = this.subscribe(() => {
        unsubscribe();
        if (this.state.type === 'value') resolve(this.state.value);
        if (this.state.type === 'error') reject(this.state.error);
      });
    });
    return this.promise;
  }
}
