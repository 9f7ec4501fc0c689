import { cornerContainer } from './cornerContainer';

export const LeftBottomBadgeContainer = cornerContainer('bottom');
