import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { horizontalPadding, ListViewText, listItemSpacing } from './ListView';

/** Labels and amounts inside one white row. */
export const ListViewSubList = ({ isIndented, children }: { isIndented?: boolean; children?: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ gap: rpx(listItemSpacing), marginLeft: isIndented ? rpx(horizontalPadding) : 0 }}>
      {children}
    </View>
  );
};

interface ItemProps {
  title: string;
  detail: string;
  weight?: 'normal' | 'strong' | 'secondary';
  children?: ReactNode;
}

/** The children are placed between the title and the amount. */
export const ListViewSubListItem = ({ title, detail, weight = 'normal', children }: ItemProps) => {
  const { rpx } = useResponsiveContext();
  const look =
    weight === 'secondary'
      ? { size: rpx(10), color: Colors.Gray2 }
      : { size: rpx(11), bold: weight === 'strong' };
  return (
    <View style={[styles.item, { gap: rpx(4) }]}>
      <ListViewText {...look}>{title}</ListViewText>
      {children}
      <ListViewText {...look} ml="auto">
        {detail}
      </ListViewText>
    </View>
  );
};

/** Rows with the parts of the amount above them. */
export const Breakdown = ({ rows }: { rows: Record<string, string> }) =>
  Object.entries(rows).map(([title, detail]) => (
    <ListViewSubListItem key={title} title={title} detail={detail} weight="secondary" />
  ));

export const ListViewSubListNestableItem = ({ children, ...item }: ItemProps) => (
  <>
    <ListViewSubListItem {...item} />
    <ListViewSubList isIndented>{children}</ListViewSubList>
  </>
);

interface CollapsibleItemProps extends ItemProps {
  isCollapsedByDefault?: boolean;
  hideIndentation?: boolean;
}

export const ListViewSubListCollapsibleItem = ({
  isCollapsedByDefault = true,
  hideIndentation,
  children,
  ...item
}: CollapsibleItemProps) => {
  const { rpx } = useResponsiveContext();
  const [isCollapsed, setIsCollapsed] = useState(isCollapsedByDefault);
  return (
    <>
      <ListViewSubListItem {...item}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={!isCollapsed}
          hitSlop={rpx(8)}
          onPress={() => setIsCollapsed(!isCollapsed)}
        >
          <ListViewText size={rpx(10)} color={Colors.Blue} decorationLine="underline">
            {isCollapsed ? 'Show Details' : 'Hide Details'}
          </ListViewText>
        </TouchableOpacity>
      </ListViewSubListItem>
      {!isCollapsed && <ListViewSubList isIndented={!hideIndentation}>{children}</ListViewSubList>}
    </>
  );
};

const styles = StyleSheet.create({ item: { flexDirection: 'row', alignItems: 'center' } });
