import { memo } from 'react';
import { MainTabsWhenNeeded } from './MainTabsWhenNeeded';
import { MainWatchers } from './MainWatchers';

/** The home page, at the bottom of the stack: the main tabs, and what runs in the background. */
const MainPageContent = memo(({ c }: { c?: string }) => (
  <>
    <MainWatchers campaignId={c} />
    <MainTabsWhenNeeded />
  </>
));
export default MainPageContent;
