import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { EventNameSquareBadge } from '@/components/badges/EventNameSquareBadge';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useEventName } from './useEventName';

interface WiredEventNameSquareBadgeProps {
  eventId: string;
  style?: StyleProp<ViewStyle>;
}

/** A badge with the name of the event to which a show belongs. A press opens the event. */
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
