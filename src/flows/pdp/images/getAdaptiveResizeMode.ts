interface Size {
  width: number;
  height: number;
}

/** Crops a picture that would leave only narrow bands of its box free; all others are shown whole. */
export const getAdaptiveResizeMode = (
  box: Size,
  natural: Size | undefined,
  fallback: 'contain' | 'cover',
  threshold = 0.8,
): 'contain' | 'cover' => {
  if (!natural?.width || !natural.height) return fallback;
  const isWider = natural.width / natural.height > box.width / box.height;
  // If the whole picture is shown, it fills the box in one direction, and this share of the box in the other.
  const filled = isWider
    ? (box.width * natural.height) / natural.width / box.height
    : (box.height * natural.width) / natural.height / box.width;
  return filled >= threshold && filled < 1 - Number.EPSILON * 8 ? 'cover' : 'contain';
};
