interface UseHookProps<Arg> {
  hook: (arg: Arg) => unknown;
  arg?: Arg;
}

/** A component that renders nothing and only runs `hook`, for its effects. */
export function UseHook(props: { hook: () => unknown; arg?: undefined }): null;
export function UseHook<Arg>(props: Required<UseHookProps<Arg>>): null;
export function UseHook({ hook, arg }: UseHookProps<unknown>) {
  hook(arg);
  return null;
}
