type Listeners<Events> = { [Event in keyof Events]?: Set<Events[Event]> };

export class EventListeners<Events extends { [Event in keyof Events]: (...values: never[]) => void }> {
  private readonly listeners: Listeners<Events> = {};

  add<Event extends keyof Events>(event: Event, listener: Events[Event]) {
    const listeners = this.listeners[event] ?? new Set();
    this.listeners[event] = listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  }

  emit<Event extends keyof Events>(event: Event, ...values: Parameters<Events[Event]>) {
    for (const listener of [...(this.listeners[event] ?? [])]) listener(...values);
  }
}
