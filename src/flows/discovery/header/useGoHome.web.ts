/** As usual on websites, the logo opens the home page with a full page load. */
export const useGoHome = () => () => location.assign('/');
