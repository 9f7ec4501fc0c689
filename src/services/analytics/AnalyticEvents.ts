import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { eventPropsConverted } from './eventPropsConverted';
import { accountEvents } from './events/accountEvents';
import { pageViews } from './events/pageViews';
import { sellerEvents } from './events/sellerEvents';
import { shoppingEvents } from './events/shoppingEvents';
import { showRoomEvents } from './events/showRoomEvents';

const events = { ...pageViews, ...accountEvents, ...shoppingEvents, ...showRoomEvents, ...sellerEvents };

type Events = typeof events;
type EventMethods = { [Name in keyof Events]: (...given: Parameters<Events[Name]>) => void };

const WithEventMethods = class {} as new () => EventMethods;

/** One method for each analytics event, as in `AnalyticEvents.default.homePageViewed()`. They never throw or block. */
export abstract class AnalyticEvents extends WithEventMethods {
  static default: DefaultAnalyticEventsImpl;

  abstract track(name: string, properties?: object): void;

  constructor() {
    super();
    const methods = Object.entries<(...given: never[]) => object | undefined>(events).map(
      ([name, propertiesOf]) => [name, (...given: never[]) => this.track(name, propertiesOf(...given))],
    );
    Object.assign(this, Object.fromEntries(methods));
  }
}

export type AnalyticEventListener = (name: string, properties?: object) => void;

export class DefaultAnalyticEventsImpl extends AnalyticEvents {
  listeners: AnalyticEventListener[] = [];

  emit(name: string, properties?: object) {
    const converted = eventPropsConverted(properties);
    for (const listener of [...this.listeners]) {
      try {
        listener(name, converted);
      } catch (failure) {
        onErrorIgnore(failure);
      }
    }
  }

  addEventListener(listener: AnalyticEventListener) {
    this.listeners.push(listener);
    return () => this.removeEventListener(listener);
  }

  removeEventListener(listener: AnalyticEventListener) {
    const at = this.listeners.indexOf(listener);
    if (at >= 0) this.listeners.splice(at, 1);
  }

  track(name: string, properties?: object) {
    this.emit(name, properties);
  }
}

AnalyticEvents.default = new DefaultAnalyticEventsImpl();
