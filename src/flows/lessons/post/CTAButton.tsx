import { Linking } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { useAddClipNavigation } from '@/flows/ownPage/clips/useAddClipNavigation';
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
  const addClip = useAddClipNavigation();
  const follow = async () => {
    const path = link.replace(config.url, '').replace(/^\//, '');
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
