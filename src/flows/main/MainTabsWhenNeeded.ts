/** The phone app renders the main tabs immediately, and has their code. */
export { default as MainTabsWhenNeeded } from './MainTabs';
