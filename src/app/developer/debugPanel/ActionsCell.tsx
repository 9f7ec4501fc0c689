import { StyleSheet, View } from 'react-native';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Cell } from './Cell';

interface ActionsCellProps {
  title: string;
  /** The label of each button, with its action. */
  actions: Record<string, () => unknown>;
}

export const ActionsCell = ({ title, actions }: ActionsCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Cell title={title}>
      <View style={[styles.row, { gap: rpx(8) }]}>
        {Object.entries(actions).map(([name, run]) => (
          <AsyncButton
            key={name}
            title={name}
            onPress={run}
            style={{ minHeight: rpx(38) }}
            textStyle={{ fontSize: rpx(13) }}
          />
        ))}
      </View>
    </Cell>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
