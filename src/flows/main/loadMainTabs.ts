/** Loads the code of the main tabs. A browser that opens a show needs it only later. */
export const loadMainTabs = () => import(/* webpackChunkName: "mainTabs" */ './MainTabs');
