import { StyleSheet } from 'react-native';
import { TinyButton } from '@/components/buttons/TinyButton';
import { Colors } from '@/components/look/Colors';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useSellerApplicationTemplates } from '@/services/shows/useSellerApplicationTemplates';

/** Lets a seller apply to take part in an event. Hidden if the event takes no applications. */
export const ApplyToEventButton = ({ eventId }: { eventId: string }) => {
  const navigation = useAppModalNavigation();
  const profile = useCurrentUserProfile();
  const templates = useSellerApplicationTemplates(eventId);
  if (!profile?.storeFrontName || !templates.length) return null;
  const urlCode = SpecialUrlCode.event(eventId);
  return (
    <TinyButton
      title="Apply to this event"
      backgroundColor={Colors.Lime}
      onPress={() => navigation.push('showcase', { urlCode, showTicket: true, present: 'applications' })}
      style={styles.button}
    />
  );
};

const styles = StyleSheet.create({ button: { alignSelf: 'center', marginVertical: 10 } });
