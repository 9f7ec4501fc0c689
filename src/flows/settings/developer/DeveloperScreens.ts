import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

const ABTestPage = wrapLazyNavigatorScreen(
  lazy(() => import('./ABTestPageContent')),
  { title: 'AB Test' },
);
const Playground = wrapLazyNavigatorScreen(
  lazy(() => import('./PlaygroundPageContent')),
  { title: 'Playground' },
);

/** The settings' pages for testers. */
export const DeveloperScreens = { _playground: Playground, abTest: ABTestPage };
