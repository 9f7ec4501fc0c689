import { BehaviorSubject } from 'rxjs';
import type { ObservableResource } from './ObservableResource';

/** Keeps one resource and one input for each key. Keys outside its namespace belong to the holder around it. */
export class ObservableResourceHolder {
  // A key means one source everywhere, so it also tells the type.
  private readonly resources = new Map<string, ObservableResource<unknown>>();
  private readonly inputs = new Map<string, BehaviorSubject<unknown>>();

  constructor(
    private readonly namespace = '',
    private readonly outer?: ObservableResourceHolder,
  ) {}

  getOrCreate<T>(key: string, create: () => ObservableResource<T>): ObservableResource<T> {
    if (this.outer && !key.startsWith(this.namespace)) return this.outer.getOrCreate(key, create);
    const known = this.resources.get(key);
    if (known && !known.isOutdated) return known as ObservableResource<T>;
    this.closeThose(({ isOutdated }) => isOutdated);
    const created = create();
    this.resources.set(key, created as ObservableResource<unknown>);
    return created;
  }

  getInput<T>(key: string, initial: T): BehaviorSubject<T> {
    if (this.outer && !key.startsWith(this.namespace)) return this.outer.getInput(key, initial);
    const input = this.inputs.get(key) ?? new BehaviorSubject<unknown>(initial);
    this.inputs.set(key, input);
    return input as BehaviorSubject<unknown> as BehaviorSubject<T>;
  }

  /** Whoever reads next tries again at once. */
  forgetFailures() {
    this.outer?.forgetFailures();
    this.closeThose(({ reveal }) => reveal().type === 'error');
  }

  close() {
    this.closeThose(() => true);
    this.inputs.clear();
  }

  private closeThose(isOver: (resource: ObservableResource<unknown>) => boolean) {
    for (const [key, resource] of this.resources) {
      if (!isOver(resource)) continue;
      resource.close();
      this.resources.delete(key);
    }
  }
}
