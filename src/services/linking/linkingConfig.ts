import { screens } from './screens';

export const linkingConfig = { initialRouteName: 'home', screens } as const;
