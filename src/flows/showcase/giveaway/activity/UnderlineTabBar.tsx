import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { TopTabBarProps } from '@/components/navigation/topTabs/TopTabBarProps';

export const UnderlineTabBar = ({ state, descriptors, navigation }: TopTabBarProps) => (
  <View role="tablist" style={styles.bar}>
    {state.routes.map(({ key, name }, place) => {
      const isSelected = place === state.index;
      return (
        <TouchableOpacity
          key={key}
          role="tab"
          aria-selected={isSelected}
          disabled={isSelected}
          onPress={() => navigation.navigate(name)}
          style={[styles.tab, isSelected && styles.selected]}
        >
          <Typography.Text semiBold size={12} color={isSelected ? Colors.Black : Colors.Gray7}>
            {descriptors[key]?.options.title}
          </Typography.Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: Colors.White },
  tab: {
    flex: 1,
    maxWidth: 100,
    alignItems: 'center',
    paddingVertical: 10,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  selected: { borderColor: Colors.Black },
});
