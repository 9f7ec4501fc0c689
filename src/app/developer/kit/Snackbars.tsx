/*
 * Presents snackbars on the press of a button: three in a row, and one for each of several looks.
 * Each handler builds a `Notification` and passes it to `presentSnackbar`, so nothing of a
 * snackbar is rendered by this screen itself. Presses on the message sample come back through
 * `pressed` and appear in the label.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Typography } from '@/components/look/Typography';
import { Notification } from '@/components/snackbar/Notification';
import { presentSnackbar } from '@/components/snackbar/presentSnackbar';
import { useSnackbarStylePresets } from '@/components/snackbar/useSnackbarStylePresets';
import { KitGroup } from './KitGroup';
import { useSamples } from './useSamples';

const Snackbars = () => {
  // Comes from a hook, so it is read here on render and the handlers below use the result.
  const presets = useSnackbarStylePresets();
  // Undefined as long as there is no sample stream; the notifications are then presented without
  // an image.
  const image = useSamples<{ background: string }>('liveStreams')[0]?.background;
  // Only the message sample writes here. The review and badge samples differ in other ways: they
  // use a style preset and set their own `dismiss`, 10000 and 5000.
  const [pressed, setPressed] = useState('');
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <KitGroup title="One after another">
        <Button
          title="Three at once"
          onPress={() => {
            // The calls follow one another without waiting, so the second and third are requested
            // while the first has hardly begun.
            for (const title of ['The first', 'The second', 'The third'])
              presentSnackbar({ children: <Notification title={title} closable /> });
          }}
        />
      </KitGroup>
      <KitGroup title="Looks">
        <Button
          title="A message"
          onPress={() =>
            presentSnackbar({
              children: (
                <Notification
                  image={image}
                  title={'Maya Chen\nIs the blue one still there?'}
                  actions={[{ title: 'Reply', onPress: () => setPressed('Reply') }]}
                  closable
                />
              ),
              // The message has two targets, the "Reply" action and the snackbar as a whole, and
              // the label tells which handler ran last.
              onPress: () => setPressed('The message'),
            })
          }
        />
        <Button
          title="A review to write"
          onPress={() =>
            presentSnackbar({
              children: (
                <Notification
                  styles={presets.orderReviewRemind}
                  image={image}
                  title="Your order has arrived. How do you like it?"
                  closable
                />
              ),
              dismiss: 10000,
            })
          }
        />
        <Button
          title="A badge"
          onPress={() =>
            presentSnackbar({
              children: (
                <Notification
                  styles={presets.userBadgeEarned}
                  image={image}
                  title="You have earned a badge"
                  delay={1000}
                />
              ),
              dismiss: 5000,
            })
          }
        />
        <Typography.Label>{pressed}</Typography.Label>
      </KitGroup>
    </ScrollView>
  );
};
export default Snackbars;

/**
 * The larger top padding of 120 keeps the buttons away from the upper edge of the screen.
 */
const styles = StyleSheet.create({ page: { padding: 20, paddingTop: 120, gap: 28 } });
