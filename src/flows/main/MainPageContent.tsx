import { memo } from 'react';
import { MainTabs } from './MainTabs';
import { MainWatchers } from './MainWatchers';

/** The home page, at the bottom of the stack: the main tabs, and what runs in the background. */
const MainPageContent = memo(({ c }: { c?: string }) => (
  <>
    <MainWatchers campaignId={c} />
    <MainTabs />
  </>
));
export default MainPageContent;
