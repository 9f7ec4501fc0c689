export const randomValue = (min: number, max: number) => min + Math.random() * (max - min);
