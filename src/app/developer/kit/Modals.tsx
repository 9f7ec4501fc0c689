/*
 * Tries out modals in a small navigator of its own: confirmations, modals laid over the screen,
 * and pages in different wrappers. `Start` opens the pages by route name, and the names are the
 * keys of `pages`, where a component meets its screen options. Four of the pages show the same
 * `PageContent`, which can go back, replace itself or change the wrapper's height. Answers to both
 * kinds of confirmation come back to `Start` through callbacks and share one label.
 */
import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import AppModal from '@/components/modals/AppModal';
import { AppModalProvider } from '@/components/modals/AppModalProvider';
import { adaptiveWrapperOptions } from '@/components/modals/adaptiveWrapperOptions';
import { BottomModalWrapper } from '@/components/modals/BottomModalWrapper';
import { centerModalOption } from '@/components/modals/centerModalOption';
import { FlexModalWrapper, modalWrapperOptions } from '@/components/modals/FlexModalWrapper';
import { useModalWrapperSize } from '@/components/modals/useModalWrapperSize';
import { withConfirmation } from '@/components/modals/withConfirmation';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { KitGroup } from './KitGroup';
import { KitStack } from './KitStack';

/**
 * With `ParamListBase` the compiler accepts whatever route name and params it is given, so a
 * misspelt name shows up only when the button is pressed.
 */
const useKitNavigation = () => useNavigation<NavigationProp<ParamListBase>>();

/**
 * Draws nothing and exists for its hook. A hook can't be called under a condition, but a component
 * can be mounted under one, so `PageContent` asks for the height of 320 by rendering this and
 * stops asking by removing it.
 */
const LowCard = () => {
  useModalWrapperSize({ height: 320 });
  return null;
};

/**
 * Shared by the card, panel, bottom, flex and plain pages, so its buttons act on whichever route
 * it was rendered in. Replacing swaps that route for "plain": from start and card the stack
 * becomes start and plain, and "Back" then leads to start.
 */
const PageContent = ({ title }: { title: string }) => {
  const { rpx } = useResponsiveContext();
  const navigation = useKitNavigation();
  // Local to each opened page, so a page that is opened again begins without `LowCard`.
  const [isLow, setIsLow] = useState(false);
  return (
    <View style={[styles.content, { padding: rpx(20), gap: rpx(12) }]}>
      <Typography.H3 align="center">{title}</Typography.H3>
      <Button title="Back" onPress={() => navigation.goBack()} />
      <Button title="Replace this page" onPress={() => navigation.dispatch(StackActions.replace('plain'))} />
      <Button
        title="Go back, then open another"
        onPress={() => {
          // Going back comes first, so that the push lands on what lay below this page: start and
          // card become start, then start and plain.
          navigation.goBack();
          navigation.dispatch(StackActions.push('plain'));
        }}
      />
      <Button title={isLow ? 'Full height' : 'Less height'} onPress={() => setIsLow(!isLow)} />
      {isLow && <LowCard />}
    </View>
  );
};

const CardPage = () => (
  <FlowFrame userInterfaceStyle="dark">
    <PageContent title="A page" />
  </FlowFrame>
);
/**
 * Differs from `CardPage` only in `nonMobileLayout`; the two routes use the same kind of screen
 * options, so the frame makes the difference.
 */
const PanelPage = () => (
  <FlowFrame userInterfaceStyle="dark" nonMobileLayout="aside">
    <PageContent title="A page" />
  </FlowFrame>
);
const BottomPage = () => (
  <BottomModalWrapper dismissible minHeight={360} maxWidth={500}>
    <PageContent title="From below" />
  </BottomModalWrapper>
);
/**
 * Its least height of 201 is lower than the 360 of `BottomPage`, which leaves the content more
 * room to decide the height.
 */
const FlexPage = () => (
  <FlexModalWrapper dismissible minHeight={201} maxWidth={340}>
    <PageContent title="As high as its content" />
  </FlexModalWrapper>
);
/**
 * Has no frame or wrapper around its content. It is also the target of "Replace this page" and of
 * the push, so it can follow any of the other pages and itself.
 */
const PlainPage = () => <PageContent title="Another page" />;

const ModalText = ({ text }: { text: string }) => (
  <Typography.H3 align="center" color="#000" style={styles.modal}>
    {text}
  </Typography.H3>
);

/**
 * Each modal has its own flag, and dismissing one clears only that flag. The second therefore
 * stays requested while the first is being closed.
 */
const AppModals = () => {
  const [first, setFirst] = useState(false);
  const [second, setSecond] = useState(false);
  return (
    <KitGroup title="Over the screen">
      <Button
        title="Two at once"
        onPress={() => {
          // React batches both updates of a press, so the two modals ask to be visible in the same
          // render, and neither gets ahead through a render of its own.
          setFirst(true);
          setSecond(true);
        }}
      />
      <AppModal visible={first} onDismiss={() => setFirst(false)}>
        <ModalText text="The first" />
      </AppModal>
      <AppModal visible={second} onDismiss={() => setSecond(false)} containerStyle={{ maxWidth: 300 }}>
        <ModalText text="The second waited" />
      </AppModal>
    </KitGroup>
  );
};

const Start = () => {
  const navigation = useKitNavigation();
  // Written by both kinds of confirmation, so the label shows the latest answer of either.
  const [answer, setAnswer] = useState('');
  // Returns a handler instead of navigating at once, which is why `open('card')` can stand
  // directly in `onPress`: it runs on render, and the navigation happens on the press.
  const open = (name: string, params?: object) => () => navigation.navigate(name, params);
  return (
    <AppModalProvider>
      <ScrollView contentContainerStyle={styles.page}>
        <KitGroup title="Questions">
          <Button
            title="Delete"
            backgroundColor={Colors.Red}
            onPress={() => withConfirmation(() => setAnswer('Deleted'))}
          />
          <Button
            title="Confirm on a page"
            onPress={open('_confirmation', {
              title: 'Confirm Address',
              content: '52 Orchard Street, New York, NY 10002',
              // Functions in route params can't be serialized, so this route suits a call from
              // within the running app, not a link or a restored navigation state.
              onConfirm: () => setAnswer('Confirmed'),
              onDismiss: () => setAnswer('Dismissed'),
            })}
          />
          <Typography.Label>{answer}</Typography.Label>
        </KitGroup>
        <AppModals />
        <KitGroup title="Pages">
          <Button title="Card" onPress={open('card')} />
          <Button title="Side panel" onPress={open('panel')} />
          <Button title="Bottom card" onPress={open('bottom')} />
          <Button title="Flexible card" onPress={open('flex')} />
        </KitGroup>
      </ScrollView>
    </AppModalProvider>
  );
};

/**
 * The keys are the route names, and they are repeated as plain strings in `open`, `replace` and
 * `push`, so a renamed key must be changed there too. The confirmation page is imported lazily, so
 * its code is not part of what this module loads at the start.
 */
const pages = {
  start: wrapNavigatorScreen(Start, { headerShown: false, cardStyle: { backgroundColor: '#000' } }),
  card: wrapNavigatorScreen(CardPage, adaptiveWrapperOptions()),
  panel: wrapNavigatorScreen(PanelPage, adaptiveWrapperOptions()),
  bottom: wrapNavigatorScreen(BottomPage, centerModalOption),
  flex: wrapNavigatorScreen(FlexPage, modalWrapperOptions()),
  plain: wrapNavigatorScreen(PlainPage, { cardStyle: { backgroundColor: '#222' } }),
  _confirmation: wrapLazyNavigatorScreen(
    lazy(() => import('@/components/modals/ConfirmationPageContent')),
    centerModalOption,
  ),
};

const Modals = () => <KitStack pages={pages} />;
export default Modals;

const styles = StyleSheet.create({
  page: { padding: 20, gap: 28 },
  content: { flex: 1, justifyContent: 'center' },
  modal: { padding: 40 },
});
