import type { ComponentProps } from 'react';
import { TableCell } from '@/components/cells/TableCell';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

type MenuEvent = Extract<keyof AnalyticEvents, `${'user' | 'seller'}Settings${string}MenuPressed`>;

interface SettingsCellProps extends Omit<ComponentProps<typeof TableCell>, 'onPress'> {
  /** Analytics event, sent before the row's page opens. */
  event?: MenuEvent;
  onPress: () => void;
}

/** A row of the settings' menus. */
export const SettingsCell = ({ event, onPress, ...cell }: SettingsCellProps) => (
  <TableCell
    {...cell}
    onPress={() => {
      if (event) AnalyticEvents.default[event]();
      onPress();
    }}
  />
);
