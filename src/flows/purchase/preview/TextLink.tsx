import type { GestureResponderEvent } from 'react-native';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';
import { openWebPage, type WebPageWindow } from '@/components/platform/openWebPage';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

interface TextLinkProps extends Omit<TypographyProps, 'onPress'> {
  /** The web page that a press opens, unless there is an `onPress`. */
  url?: string;
  options?: WebPageWindow;
  onPress?: (event: GestureResponderEvent) => void;
  onTrack?: (events: AnalyticEvents) => void;
}

export const TextLink = ({ url, options, onPress, onTrack, ...text }: TextLinkProps) => (
  <Typography.Text
    accessibilityRole="link"
    {...text}
    onPress={(event) => {
      onTrack?.(AnalyticEvents.default);
      if (onPress) onPress(event);
      else if (url) openWebPage(url, options).catch(onErrorAlert);
    }}
  />
);
