export { formatDateTime as formatDateTimeForBadge } from './formatDateTime';
