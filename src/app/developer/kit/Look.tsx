import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Gradient1 } from '@/components/look/Gradient1';
import { Gradient2 } from '@/components/look/Gradient2';
import { Gradient5 } from '@/components/look/Gradient5';
import { Gradient7 } from '@/components/look/Gradient7';
import { Shadow1 } from '@/components/look/Shadow1';
import { Shadow2 } from '@/components/look/Shadow2';
import { Typography } from '@/components/look/Typography';
import { BothStyles } from './BothStyles';
import { KitGroup } from './KitGroup';

const story =
  'Opened live, one pack at a time. Every order of tonight’s show ships tomorrow morning, in a box that survives the post. Ask for a closer look in the comments: the camera is on the table the whole evening, and nothing is cut out afterwards.';

const families = [
  ...['Thin', 'ExtraLight', 'Light', 'Regular', 'Medium', 'SemiBold', 'Bold', 'ExtraBold', 'Black'].map(
    (weight) => `Montserrat-${weight}`,
  ),
  ...['45', '65', '75'].map((cut) => `Sequel-100-Black-${cut}`),
  'Font-Icons',
];

const Look = () => (
  <BothStyles>
    <KitGroup title="Texts">
      <View style={styles.texts}>
        <Typography.H1>Live in five minutes</Typography.H1>
        <Typography.H2>Vintage cameras, tested</Typography.H2>
        <Typography.H3>Are you sure?</Typography.H3>
        <Typography.Title level={1}>Confirm Its You</Typography.Title>
        <Typography.Title level={4}>Pickup Information</Typography.Title>
        <Typography.SectionHeader>Ending soon</Typography.SectionHeader>
        <Typography.Body>Your bid of $48 leads. We tell you when that changes.</Typography.Body>
        <Typography.Text color={{ dark: '#fff', light: '#595959' }}>
          White in the dark, grey in the light, with <Typography.Text bold>one bold word</Typography.Text> and{' '}
          <Typography.Text color={({ colors }) => colors.primaryDarkColor}>
            one in the theme’s colour
          </Typography.Text>
          .
        </Typography.Text>
        <Typography.Label>42 watching</Typography.Label>
        <Typography.ButtonText>Clip Title:</Typography.ButtonText>
        <Typography.Paragraph ellipsis={{ numberOfLines: 2, moreLessStyle: styles.more }}>
          {story}
        </Typography.Paragraph>
      </View>
    </KitGroup>
    <KitGroup title="Faces">
      {families.map((fontFamily) => (
        <View key={fontFamily} style={styles.face}>
          <Typography.Text size={22} lineHeight={30} style={{ fontFamily }}>
            {fontFamily === 'Font-Icons' ? 'A' : 'Sold! $48'}
          </Typography.Text>
          <Typography.Label opacity={0.6}>{fontFamily}</Typography.Label>
        </View>
      ))}
    </KitGroup>
    <KitGroup title="Colours">
      {Object.entries(Colors).map(([name, backgroundColor]) => (
        <View key={name} style={styles.color}>
          <View style={[styles.swatch, { backgroundColor }]} />
          <Typography.Label numberOfLines={1}>{name}</Typography.Label>
        </View>
      ))}
    </KitGroup>
    <KitGroup title="Gradients and shadows">
      {[Gradient1, Gradient2, Gradient5, Gradient7].map((Gradient, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list
        <Gradient key={index} style={styles.gradient}>
          <Typography.Label semiBold color="#fff">
            Featured
          </Typography.Label>
        </Gradient>
      ))}
      {[Shadow1, Shadow2].map((Shadow, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list
        <Shadow key={index} style={styles.card} />
      ))}
    </KitGroup>
  </BothStyles>
);
export default Look;

const styles = StyleSheet.create({
  texts: { gap: 10, width: '100%' },
  more: { color: Colors.Purple },
  face: { width: 160 },
  color: { width: 84, gap: 6 },
  swatch: { height: 44, borderRadius: 12, borderWidth: 1, borderColor: '#80808033' },
  gradient: { paddingHorizontal: 14, paddingVertical: 8, borderRadius: 16 },
  card: { width: 90, height: 60, borderRadius: 14, backgroundColor: '#fff' },
});
