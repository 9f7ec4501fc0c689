import { Linking } from 'react-native';
import { useAddClipNavigation } from '@/appComponents/clips/useAddClipNavigation';
import { useCreateRovanta } from '@/appComponents/rovanta/useCreateRovanta';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { config } from '@/services/environment';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

/** The post's page is gone by then. */
const FOLLOW_MS = 500;

interface CTAButtonProps {
  title: string;
  link: string;
  onPress: () => void;
}

export const CTAButton = ({ title, link, onPress }: CTAButtonProps) => {
  const createRovanta = useCreateRovanta();
  const addClip = useAddClipNavigation();
  const follow = async () => {
    const path = link.replace(config.url, '').replace(/^\//, '');
    if (/^rovanta\/(start|create)/.test(path)) return createRovanta();
    if (path.startsWith('kesclip/create')) return addClip();
    if (/^\s*javascript:/i.test(link)) return;
    return Linking.openURL(link);
  };
  const press = () => {
    onPress();
    setTimeout(() => follow().catch(onErrorAlert), FOLLOW_MS);
  };
  return <Button title={title} backgroundColor={Colors.Black} onPress={press} />;
};
