import { StyleSheet, View } from 'react-native';
import { Platform } from '@/api/enums/postLinks';
import type { AvailableChannel } from '@/api/models/postLinks';
import { CheckedFillIcon } from '@/components/icons/checkIcons';
import { ErrorCircleIcon } from '@/components/icons/ErrorCircleIcon';
import { FacebookCircleOutline, InstagramCircleOutline } from '@/components/icons/facebookIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { Entrance } from '@/flows/rovanta/Entrance';
import {
  type RovantaChannelListItem,
  useRovantaChannelListItems,
} from '@/flows/rovanta/onboarding/connections/rovantaChannelListItems';
import { ExternalLink } from './ExternalLink';
import { PageTexts } from './PageTexts';
import { kFineColor, kMissingColor, StatusRow } from './StatusRow';

const Item = ({ platform, title, helpLink, checked }: RovantaChannelListItem) => {
  const { rpx } = useResponsiveContext();
  const PlatformIcon = platform === Platform.Fb ? FacebookCircleOutline : InstagramCircleOutline;
  return (
    <StatusRow isFine={checked}>
      <PlatformIcon size={rpx(26)} />
      <View style={{ flex: 1, gap: rpx(4) }}>
        <Typography.Text bold>{title}</Typography.Text>
        {!!helpLink && <ExternalLink title="How do I do this?" url={helpLink} openUrlInExternalBrowser />}
      </View>
      <View role="img" aria-label={checked ? 'Done' : 'Missing'}>
        {checked ? (
          <CheckedFillIcon size={rpx(24)} fill={kFineColor} />
        ) : (
          <ErrorCircleIcon size={rpx(24)} fill={kMissingColor} />
        )}
      </View>
    </StatusRow>
  );
};

/** Checklist of what the seller must set up on Facebook and Instagram before connecting them. */
export const Connections = ({ channels }: { channels: AvailableChannel[] }) => {
  const { rpx } = useResponsiveContext();
  const items = useRovantaChannelListItems(channels);
  return (
    <Entrance duration={300}>
      <View style={[styles.glyphs, { gap: rpx(16), marginTop: rpx(16) }]}>
        <FacebookCircleOutline size={rpx(56)} />
        <InstagramCircleOutline size={rpx(56)} />
      </View>
      <PageTexts title="Facebook & Instagram" message="Checking the status of your account prerequisites" />
      <View style={{ gap: rpx(12), marginTop: rpx(28) }}>
        {items.map((item) => (
          <Item key={item.title} {...item} />
        ))}
      </View>
    </Entrance>
  );
};

const styles = StyleSheet.create({ glyphs: { flexDirection: 'row', justifyContent: 'center' } });
