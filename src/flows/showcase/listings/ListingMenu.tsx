import { StyleSheet, View } from 'react-native';
import { MoreIcon } from '@/components/icons/MoreIcon';
import { Colors } from '@/components/look/Colors';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';

interface ListingMenuProps {
  name: string | undefined;
  iconSize?: number;
  actions: readonly { title: string; run: () => void }[];
}

/** The menu with the host's actions for one listing of the show. */
export const ListingMenu = ({ name = 'listing', iconSize, actions }: ListingMenuProps) => (
  <AppHoldItem
    presentOnPress
    hitSlop={12}
    component={({ close }) => (
      <AppMenu>
        {actions.map(({ title, run }, place) => (
          <AppMenu.Item key={title} title={title} isFirst={!place} onPress={() => close(run)} />
        ))}
      </AppMenu>
    )}
  >
    <View role="button" aria-label={`Options of ${name}`} style={styles.dots}>
      <MoreIcon size={iconSize} fill={Colors.Gray2} />
    </View>
  </AppHoldItem>
);

const styles = StyleSheet.create({ dots: { paddingTop: 4, paddingLeft: 4 } });
