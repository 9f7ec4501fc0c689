import { memo } from 'react';
import { MainTabs } from './MainTabs';
import { MainWatchers } from './MainWatchers';

/** The page beneath all others: the main tabs, and what runs as long as the app is used. */
const MainPageContent = memo(({ c }: { c?: string }) => (
  <>
    <MainWatchers campaignId={c} />
    <MainTabs />
  </>
));
export default MainPageContent;
