import { browserKind } from './layoutRules';

export const isDesktopBrowser = () => browserKind === 'desktop';
