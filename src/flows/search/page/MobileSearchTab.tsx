/*
 * Draws the search page's tabs as rounded chips and, on the products tab, a layout picker beside
 * them. The navigator's state decides which chip is selected, and a press on another chip logs an
 * event, navigates and then tells the caller. The picker reads and writes the layout through
 * subjects of the search context, so the choice is shared with whatever else uses that context.
 */
import type { ParamListBase, Route } from '@react-navigation/native';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { TopTabBarProps, TopTabOptions } from '@/components/navigation/topTabs/TopTabBarProps';
import { useSearchContext } from '@/flows/search/useSearchContext';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { SearchResultsLayoutPicker } from './SearchResultsLayoutPicker';

interface MobileSearchTabProps extends TopTabBarProps {
  /**
   * Called after the navigation has been requested, and not when the focused tab is pressed again.
   */
  onTabChange?: (route: Route<string, ParamListBase[string]>, index: number) => void;
  style?: StyleProp<ViewStyle>;
}
interface ChipProps {
  name: string;
  options?: TopTabOptions;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Both looks have the same shape, so a chip can switch between them without other changes.
 */
const selectedLook = { rim: [Colors.Lime, Colors.Lime], background: 'rgba(0, 0, 0, 0.6)' } as const;
const otherLook = {
  rim: ['rgba(191, 191, 191, 0.15)', 'rgba(0, 0, 0, 0.15)'],
  background: 'rgba(99, 99, 99, 0.4)',
} as const;

const Chip = ({ name, options = {}, isSelected, onPress }: ChipProps) => {
  const { rpx } = useResponsiveContext();
  // Each default builds on the one before: without options a route named "shows" is labelled
  // "shows", with a title it shows the title, and a tabBarLabel takes precedence over both. A
  // label given as a function isn't called; the title stands in for it.
  const { title = name, tabBarLabel = title, tabBarAccessibilityLabel, tabBarTestID } = options;
  const { rim, background } = isSelected ? selectedLook : otherLook;
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isSelected}
      aria-label={tabBarAccessibilityLabel}
      testID={tabBarTestID}
      onPress={onPress}
    >
      <GradientBorder
        colors={rim}
        innerBgColor={background}
        borderRadius={rpx(15)}
        style={[styles.chip, { height: rpx(30), paddingHorizontal: rpx(16) }]}
      >
        <Typography.Text
          bold={isSelected}
          semiBold={!isSelected}
          size={rpx(12)}
          lineHeight={rpx(18)}
          align="center"
          color="rgba(255, 255, 255, 1)"
        >
          {typeof tabBarLabel === 'function' ? title : tabBarLabel}
        </Typography.Text>
      </GradientBorder>
    </TouchableOpacity>
  );
};

/**
 * A component of its own, so that the subscriptions to the query and layout exist just while the
 * products tab is focused.
 */
const LayoutPickerOfProducts = () => {
  const { query$, layoutType$ } = useSearchContext();
  const [query] = useBehaviorSubject(query$);
  const [layoutType, setLayoutType] = useBehaviorSubject(layoutType$);
  // An empty query yields false, which React renders as nothing, so the picker appears once there
  // is something to search for.
  return !!query && <SearchResultsLayoutPicker selected={layoutType} onChange={setLayoutType} />;
};

/** The tab bar of the search page, with a chip for each tab. */
export const MobileSearchTab = ({
  state,
  descriptors,
  navigation,
  onTabChange,
  style,
}: MobileSearchTabProps) => {
  const { rpx, isMobile } = useResponsiveContext();
  // Taken from the same array that is mapped below, so comparing routes by identity is enough to
  // find the selected one.
  const focused = state.routes[state.index];
  return (
    <View style={[styles.bar, { paddingHorizontal: rpx(10), paddingVertical: rpx(12) }, style]}>
      <View role="tablist" style={[styles.chips, { gap: rpx(8) }, !isMobile && styles.centered]}>
        {state.routes.map((route, index) => {
          const { key, name } = route;
          const open = () => {
            // Pressing the open tab neither logs an event nor navigates.
            if (route === focused) return;
            AnalyticEvents.default.searchTabPressed({ type: name });
            // With merge, the empty params are added to those the tab already has instead of
            // replacing them.
            navigation.navigate(name, {}, { merge: true });
            onTabChange?.(route, index);
          };
          // Descriptors are looked up by the route's key, not by its name.
          return (
            <Chip
              key={key}
              name={name}
              options={descriptors[key]?.options}
              isSelected={route === focused}
              onPress={open}
            />
          );
        })}
      </View>
      {focused?.name === 'products' && <LayoutPickerOfProducts />}
    </View>
  );
};

/**
 * The chips take up all the free width of the bar, which pushes the layout picker to the right
 * end.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  chips: { flex: 1, flexDirection: 'row' },
  centered: { justifyContent: 'center' },
  chip: { justifyContent: 'center' },
});
