import { Linking } from 'react-native';
import { useAddClipNavigation } from '@/appComponents/clips/useAddClipNavigation';
import { useCreateRovanta } from '@/appComponents/rovanta/useCreateRovanta';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { useLeaveThen } from '@/components/navigation/useLeaveThen';
import { config } from '@/services/environment';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { parseUrl } from '@/services/linking/parseUrl';

interface CTAButtonProps {
  title: string;
  link: string;
  onPress: () => void;
}

/** Leaves the post's page, and then follows its link. */
export const CTAButton = ({ title, link, onPress }: CTAButtonProps) => {
  const createRovanta = useCreateRovanta();
  const addClip = useAddClipNavigation();
  const leaveThen = useLeaveThen();
  const follow = async () => {
    const path = link.replace(config.url, '').replace(/^\//, '');
    if (/^rovanta\/(start|create)/.test(path)) return createRovanta();
    if (path.startsWith('kesclip/create')) return addClip();
    // Links to other apps are allowed, scripts aren't. `URL` ignores blanks and line feeds in them, as browsers do.
    if (parseUrl(link)?.protocol === 'javascript:') return;
    return Linking.openURL(link);
  };
  const press = () => {
    onPress();
    leaveThen(() => follow().catch(onErrorAlert));
  };
  return <Button title={title} backgroundColor={Colors.Black} onPress={press} />;
};
