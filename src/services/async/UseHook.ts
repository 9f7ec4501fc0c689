interface UseHookProps<Arg> {
  hook: (arg: Arg) => unknown;
  arg?: Arg;
}

/** Runs a hook for its effects where a component is expected. */
export function UseHook(props: { hook: () => unknown; arg?: undefined }): null;
export function UseHook<Arg>(props: Required<UseHookProps<Arg>>): null;
export function UseHook({ hook, arg }: UseHookProps<unknown>) {
  hook(arg);
  return null;
}
