import { cornerContainer } from './cornerContainer';

export const LeftTopBadgeContainer = cornerContainer('top');
