export type Asynchronous<Service> = {
  [Name in keyof Service]: (...parameters: never[]) => Promise<unknown>;
};
type Call = (...parameters: unknown[]) => Promise<unknown>;

/** Stands in for an object of a class whose code is loaded on the first call of a method. */
export const lazyService = <Dependencies extends unknown[], Service extends Asynchronous<Service>>(
  load: () => Promise<new (...dependencies: Dependencies) => Service>,
  ...dependencies: Dependencies
) => {
  let service: Service | undefined;
  const callOf =
    (name: string): Call =>
    async (...parameters) => {
      const ServiceClass = await load();
      service ??= new ServiceClass(...dependencies);
      const call: Call = Reflect.get(service as object, name);
      return call.apply(service, parameters);
    };
  // Each method stays the same function, so that hooks may depend on it.
  const calls: Record<string | symbol, Call | undefined> = {};
  const lazy: unknown = new Proxy(calls, {
    get: (_, name) => {
      // `await` on the service itself looks for `then`, which only promises may have.
      if (typeof name === 'symbol' || name === 'then') return undefined;
      calls[name] ??= callOf(name);
      return calls[name];
    },
  });
  return lazy as Service;
};
