/*
 * Connects a `ShowCard` to navigation, with a default action for a press.
 */
import { memo } from 'react';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { ShowCard, type ShowCardLook } from '@/appComponents/showCard/ShowCard';
import type { CurrentShow } from '@/domain/show/CurrentShow';

interface WiredShowCardProps extends ShowCardLook {
  /** Called instead of opening the show. */
  onSelectShow?: (show: CurrentShow) => void;
}

/**
 * Without `onSelectShow`, the show opens on its own, with no row to swipe through and no analytics
 * event.
 */
export const WiredShowCard = memo(({ onSelectShow, ...card }: WiredShowCardProps) => {
  const openShow = useCommonAPI().useOpenShow();
  return <ShowCard {...card} onPress={(show) => (onSelectShow ? onSelectShow(show) : openShow(show))} />;
});
