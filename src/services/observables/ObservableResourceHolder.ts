import { BehaviorSubject } from 'rxjs';
import type { ObservableResource } from './ObservableResource';

/** How often a holder looks for resources that nobody reads any more, in ms. */
const SWEEP_EVERY = 15_000;

/** Keeps one resource and one input for each key. Keys outside its namespace belong to the holder around it. */
export class ObservableResourceHolder {
  // A key always stands for the same source, and so for the same type.
  private readonly resources = new Map<string, ObservableResource<unknown>>();
  private readonly inputs = new Map<string, BehaviorSubject<unknown>>();
  private sweeping?: ReturnType<typeof setInterval>;

  constructor(
    private readonly namespace = '',
    private readonly outer?: ObservableResourceHolder,
  ) {}

  getOrCreate<T>(key: string, create: () => ObservableResource<T>): ObservableResource<T> {
    if (this.outer && !key.startsWith(this.namespace)) return this.outer.getOrCreate(key, create);
    const known = this.resources.get(key);
    if (known && !known.isOutdated) return known as ObservableResource<T>;
    this.sweep();
    const created = create();
    this.resources.set(key, created as ObservableResource<unknown>);
    this.sweeping ??= setInterval(() => this.sweep(), SWEEP_EVERY);
    return created;
  }

  getInput<T>(key: string, initial: T): BehaviorSubject<T> {
    if (this.outer && !key.startsWith(this.namespace)) return this.outer.getInput(key, initial);
    const input = this.inputs.get(key) ?? new BehaviorSubject<unknown>(initial);
    this.inputs.set(key, input);
    return input as BehaviorSubject<unknown> as BehaviorSubject<T>;
  }

  /** Drops failed resources, so that the next read tries again immediately. */
  forgetFailures() {
    this.outer?.forgetFailures();
    this.closeThose(({ reveal }) => reveal().type === 'error');
  }

  close() {
    this.closeThose(() => true);
    this.inputs.clear();
  }

  private sweep() {
    this.closeThose(({ isOutdated }) => isOutdated);
  }

  private closeThose(isOver: (resource: ObservableResource<unknown>) => boolean) {
    for (const [key, resource] of this.resources) {
      if (!isOver(resource)) continue;
      resource.close();
      this.resources.delete(key);
    }
    if (this.resources.size) return;
    clearInterval(this.sweeping);
    this.sweeping = undefined;
  }
}
