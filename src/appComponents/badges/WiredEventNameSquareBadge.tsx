import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { EventNameSquareBadge } from '@/components/badges/EventNameSquareBadge';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useEventName } from './useEventName';

interface WiredEventNameSquareBadgeProps {
  eventId: string;
  style?: StyleProp<ViewStyle>;
}

/** Leads from a show to the event that it belongs to. */
export const WiredEventNameSquareBadge = ({ eventId, style }: WiredEventNameSquareBadgeProps) => {
  const navigation = useAppModalNavigation();
  const name = useEventName(eventId);
  if (!name) return null;
  return (
    <TouchableOpacity style={style} onPress={() => navigation.push('discoveryEvent', { eventId })}>
      <EventNameSquareBadge name={name} />
    </TouchableOpacity>
  );
};
