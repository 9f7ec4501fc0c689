/*
 * Lays out five hold menus that differ in how they open: by holding, by a press, or through a ref
 * from a button. An item calls the `close` that the menu's render function receives and hands it
 * the state change as a callback, so a choice passes through the closing of the menu before it
 * takes effect. Four of the menus write to the shared `done`, which the label prints, while the
 * size menu writes to `size`, which is the title of its own trigger.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';
import { HoldItem, type HoldItemHandle } from '@/components/menus/HoldItem';
import { stickToBottomRightPosStrategy } from '@/components/menus/stickToBottomRightPosStrategy';
import { stickToTopLeftPosStrategy } from '@/components/menus/stickToTopLeftPosStrategy';

/**
 * Reads `styles`, which is declared further down; this works because it is read on render, after
 * the module has run to its end.
 */
const Trigger = ({ title }: { title: string }) => (
  <View style={styles.trigger}>
    <Typography.Text semiBold>{title}</Typography.Text>
  </View>
);

/**
 * The size menu states a height of 3 * 44 = 132, one 44 for each entry here, so that factor has to
 * change together with the length of this list.
 */
const sizes = ['Small', 'Medium', 'Large'];

/**
 * In the first menu `isFirst={!index}` is true for index 0 alone, so "Make Default" gets it and
 * "Edit" does not. The bid menu shows a price as a raise but records the bare amount: 25 is listed
 * as "+ $25" and ends up in `done` as "$25".
 */
const Menus = () => {
  const [done, setDone] = useState('');
  // Starts with an entry of `sizes`, so that the trigger has a title before the first choice.
  const [size, setSize] = useState('Medium');
  // Null until the HoldItem has mounted, hence the optional call in the "Bid more" button. That
  // button takes the press itself, so it opens the menu through this handle and the HoldItem goes
  // without `presentOnPress`.
  const bids = useRef<HoldItemHandle>(null);
  return (
    <View style={styles.page}>
      <View style={styles.row}>
        <AppHoldItem
          backgroundMode="blur"
          onPress={() => setDone('Pressed')}
          component={({ close }) => (
            <AppMenu style={{ width: 160 }}>
              {['Make Default', 'Edit'].map((title, index) => (
                <AppMenu.Item
                  key={title}
                  title={title}
                  isFirst={!index}
                  onPress={() => close(() => setDone(title))}
                />
              ))}
              <AppMenu.Item
                title="Delete"
                textStyle={{ color: Colors.Red }}
                onPress={() => close(() => setDone('Deleted'))}
              />
            </AppMenu>
          )}
        >
          <Trigger title="Hold me" />
        </AppHoldItem>
        <AppHoldItem
          presentOnPress
          hitSlop={8}
          component={({ close }) => (
            <AppMenu>
              <AppMenu.Item title="Remove from show" onPress={() => close(() => setDone('Removed'))} />
            </AppMenu>
          )}
        >
          <Trigger title="Press me" />
        </AppHoldItem>
      </View>
      <AppHoldItem
        presentOnPress
        matchItemWidth
        menuSize={{ height: 3 * 44 }}
        component={({ close }) => (
          <AppMenu style={{ width: '100%' }}>
            {sizes.map((option) => (
              <AppMenu.Item key={option} title={option} onPress={() => close(() => setSize(option))} />
            ))}
          </AppMenu>
        )}
      >
        <Trigger title={size} />
      </AppHoldItem>
      <Typography.Label>{done}</Typography.Label>
      <View style={[styles.row, styles.bottom]}>
        <HoldItem
          ref={bids}
          posStrategy={stickToTopLeftPosStrategy}
          component={({ close }) => (
            <AppMenu style={{ width: 114 }}>
              {[25, 20, 15, 10, 5].map((price) => (
                <AppMenu.Item
                  key={price}
                  title={`+ $${price}`}
                  onPress={() => close(() => setDone(`$${price}`))}
                />
              ))}
            </AppMenu>
          )}
        >
          <Button title="Bid more" onPress={() => bids.current?.present()} />
        </HoldItem>
        <AppHoldItem
          presentOnPress
          posStrategy={stickToBottomRightPosStrategy}
          component={({ close }) => (
            <AppMenu style={{ width: 160 }}>
              {['Photo', 'Video', 'Orders'].map((title) => (
                <AppMenu.Item key={title} title={title} onPress={() => close(() => setDone(title))} />
              ))}
            </AppMenu>
          )}
        >
          <Trigger title="Add" />
        </AppHoldItem>
      </View>
    </View>
  );
};
export default Menus;

/**
 * The automatic top margin of `bottom` takes up the free height of the page, which pushes the last
 * row to the lower edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 20, gap: 28 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  bottom: { marginTop: 'auto' },
  trigger: { padding: 14, borderRadius: 12, backgroundColor: '#333' },
});
