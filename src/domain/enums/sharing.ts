export { LinkMethod as ShareMethod, LinkType, ShareTargetType } from '@/api/enums/links';
