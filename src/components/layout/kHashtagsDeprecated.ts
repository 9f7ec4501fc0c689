/** Hashtags are neither shown on profiles nor asked for in store settings. */
export const kHashtagsDeprecated = true;
