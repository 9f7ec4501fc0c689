const between = (low: number, high: number) => low + Math.random() * (high - low);

/** Where one bolt starts, and how it moves and turns through the four moments of its life. */
export const planFlight = (width: number, height: number) => {
  const away = between(-width, 100);
  const up = -height + between(100, 200);
  const lastTurn = between(-100, 100);
  return {
    right: between(-20, 20),
    bottom: between(-20, 20),
    x: [0, 0, away, away],
    y: [0, between(-100, -50), up, up],
    turn: [between(-50, 50), between(-10, 10), lastTurn, lastTurn],
  };
};
