import { appEnvironment } from '@/services/environment';

export const isE2ETesting = () => appEnvironment.isE2E;
