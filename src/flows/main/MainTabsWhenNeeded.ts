/** The phone app already has the code of the main tabs, and renders them immediately. */
export { default as MainTabsWhenNeeded } from './MainTabs';
