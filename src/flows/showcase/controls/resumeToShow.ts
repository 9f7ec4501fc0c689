/** The show whose video plays on in picture-in-picture: the way back from there. */
export const resumeToShow: { urlCode: string | null } = { urlCode: null };
