/*
 * Tries out bottom sheets and action sheets in a small navigator of its own. `Start` opens the
 * `sheet` route, with or without a param that forbids dismissing it, and keeps the last choice
 * from the action sheet in a label. Inside the sheet, `SheetContent` reaches the sheet through its
 * context and the navigator through a hook, so it can move the sheet, hold it in place or replace
 * it with a plain page.
 */
import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useContext, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { centerModalOption } from '@/components/modals/centerModalOption';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { BottomSheetContext } from '@/components/sheets/BottomSheetContext';
import { BottomSheetWrapper } from '@/components/sheets/BottomSheetWrapper';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { usePresentActionSheet } from '@/components/sheets/usePresentActionSheet';
import { usePreventDragToDismissWhenMounted } from '@/components/sheets/usePreventDragToDismissWhenMounted';
import { KitGroup } from './KitGroup';
import { KitStack } from './KitStack';

/**
 * `ParamListBase` allows any route name and params, so the names used below are not checked
 * against `pages` by the compiler.
 */
const useKitNavigation = () => useNavigation<NavigationProp<ParamListBase>>();

/**
 * Carries a hook that works for as long as it is mounted. Rendering this component under a
 * condition switches the block on and off, which a direct call of the hook could not do.
 */
const NeedsAnswer = () => {
  usePreventDragToDismissWhenMounted();
  return null;
};

/**
 * Kept apart from `SheetPage` because a context is read from the components above: this one is
 * rendered inside `BottomSheetWrapper`, while `SheetPage` itself is outside it.
 */
const SheetContent = () => {
  const navigation = useKitNavigation();
  // May be empty when there is no sheet above, so "Higher" uses an optional call and then does
  // nothing.
  const sheet = useContext(BottomSheetContext);
  // One flag drives the heading, the title of the button and the mounting of `NeedsAnswer`, so
  // what the sheet says and whether it can be dragged away change together.
  const [needsAnswer, setNeedsAnswer] = useState(false);
  return (
    <PanelScrollViewProvider>
      <PanelScrollView contentContainerStyle={styles.list}>
        <Typography.H3 align="center">{needsAnswer ? 'It needs an answer' : 'Drag me'}</Typography.H3>
        {Array.from({ length: 30 }, (_, row) => `Row ${row + 1}`).map((row) => (
          <View key={row} style={styles.row}>
            <Typography.Text>{row}</Typography.Text>
          </View>
        ))}
      </PanelScrollView>
      <PanelBottomView style={styles.bar}>
        <Button title="Higher" onPress={() => sheet?.snapTo(2)} />
        <Button title={needsAnswer ? 'Answer' : 'Ask'} onPress={() => setNeedsAnswer(!needsAnswer)} />
        <Button title="Replace" onPress={() => navigation.dispatch(StackActions.replace('plain'))} />
      </PanelBottomView>
      {needsAnswer && <NeedsAnswer />}
    </PanelScrollViewProvider>
  );
};

/**
 * The default serves "Open a sheet", which passes no params; "One that stays" passes false.
 */
const SheetPage = ({ dismissible = true }: { dismissible?: boolean }) => (
  <BottomSheetWrapper dismissible={dismissible}>
    <SheetContent />
  </BottomSheetWrapper>
);

/**
 * Takes the place of the sheet in the stack: start and sheet become start and plain, so "Back"
 * returns to start and not to the sheet.
 */
const PlainPage = () => {
  const navigation = useKitNavigation();
  return (
    <View style={styles.page}>
      <Button title="Back" onPress={() => navigation.goBack()} />
    </View>
  );
};

const Start = () => {
  const navigation = useKitNavigation();
  // Decides which actions are offered, so both roles can be tried without another account.
  const [isOwner, setIsOwner] = useState(false);
  const [chosen, setChosen] = useState('');
  // `hidden` is given once as a function and once as a plain value, and the two conditions are
  // opposites. A visitor gets share and block, the owner gets share and edit. The callback of
  // `present` may receive no action, which the label then reports as "nothing".
  const [present, canPresent] = usePresentActionSheet({
    title: 'Maya Chen',
    description: 'What would you like to do?',
    actions: [
      { type: 'share', title: 'Share Profile' },
      { type: 'edit', title: 'Edit Profile', hidden: () => !isOwner },
      { type: 'block', title: 'Block User', danger: true, hidden: isOwner },
    ],
  });
  // Its single action is hidden, so there is nothing to offer. The second value of the hook is
  // ignored here and the button stays enabled, which lets a press reach this empty case.
  const [presentNone] = usePresentActionSheet({ actions: [{ type: 'edit', title: 'Edit', hidden: true }] });
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <KitGroup title="Sheets">
        <Button title="Open a sheet" onPress={() => navigation.navigate('sheet')} />
        <Button title="One that stays" onPress={() => navigation.navigate('sheet', { dismissible: false })} />
      </KitGroup>
      <KitGroup title="Action sheet">
        <Button
          title="More"
          disabled={!canPresent}
          onPress={() => present((action) => setChosen(action?.type ?? 'nothing'))}
        />
        <Button title={isOwner ? 'As a visitor' : 'As the owner'} onPress={() => setIsOwner(!isOwner)} />
        <Button title="Nothing to choose" backgroundColor={Colors.Gray1} onPress={() => presentNone()} />
        <Typography.Label>{chosen && `Chosen: ${chosen}`}</Typography.Label>
      </KitGroup>
    </ScrollView>
  );
};

/**
 * The keys are the names that `navigate` and `replace` use above, so they have to be renamed
 * together.
 */
const pages = {
  start: wrapNavigatorScreen(Start, { headerShown: false, cardStyle: { backgroundColor: '#000' } }),
  sheet: wrapNavigatorScreen(SheetPage, centerModalOption),
  plain: wrapNavigatorScreen(PlainPage, { cardStyle: { backgroundColor: '#222' } }),
};

const Sheets = () => <KitStack pages={pages} />;
export default Sheets;

/**
 * Padding and border alone make a row 14 + 14 + 1 = 29 high, so the 30 rows take 870 plus their
 * text, which gives the sheet something to scroll as well as drag.
 */
const styles = StyleSheet.create({
  page: { padding: 20, gap: 28 },
  list: { padding: 20, paddingTop: 28 },
  row: { paddingVertical: 14, borderBottomWidth: 1, borderBottomColor: 'rgba(128, 128, 128, 0.3)' },
  bar: { flexDirection: 'row', gap: 10 },
});
