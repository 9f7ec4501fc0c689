import { browserKind } from './layoutRules';

export const isMobileBrowser = () => browserKind === 'phone';
