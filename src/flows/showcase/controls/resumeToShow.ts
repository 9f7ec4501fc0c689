/** The show whose video goes on in picture-in-picture, to lead the user back to it. */
export const resumeToShow: { urlCode: string | null } = { urlCode: null };
