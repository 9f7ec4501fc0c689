// Only browsers need this: phones time an animation by its frames alone.
export {};
