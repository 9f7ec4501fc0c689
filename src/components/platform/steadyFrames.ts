// Phones count the time of an animation by its frames alone.
export {};
