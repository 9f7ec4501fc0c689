// Only browsers need this: the phone app times an animation by its frames alone.
export {};
