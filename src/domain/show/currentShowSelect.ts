import { type HandlersByType, selectByType } from '@/domain/basics/selectByType';
import type { CurrentShow } from './CurrentShow';

export const currentShowSelect = <Result>(show: CurrentShow, handlers: HandlersByType<CurrentShow, Result>) =>
  selectByType(show, handlers);
