import type { ScreenLinkIdParams } from '@/components/navigation/ScreenLinkIdParams';
import { useReplacePage } from '@/components/navigation/useReplacePage';
import { DecodedSpecialUrlCode, SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { useUrlCode } from '@/flows/showcase/context/useUrlCodeInfo';
import { useGetShowFn } from './useGetShowFn';

const useGetEventId = () => {
  const getShow = useGetShowFn();
  return async (code: string) => {
    if (SpecialUrlCode.isEvent(code)) return DecodedSpecialUrlCode.decodeEvent(code).eventId;
    if (SpecialUrlCode.isCurrentShowSpecialUrlCode(code)) return undefined;
    const show = await getShow(code);
    return show?.type === 'event' ? show.event.id : undefined;
  };
};

/** Redirects from an event's code to the event's own page. Resolves to true if it has redirected. */
export const useRedirectToEventDiscoveryPageIfNeeded = (link: ScreenLinkIdParams) => {
  const replacePage = useReplacePage();
  const getEventId = useGetEventId();
  const urlCode = useUrlCode();
  return async () => {
    const eventId = await getEventId(urlCode);
    if (eventId) replacePage('discoveryEvent', { ...link, eventId });
    return eventId !== undefined;
  };
};
