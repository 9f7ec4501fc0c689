import { format } from 'date-fns/format';
import { useState } from 'react';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';
import { DateTimeChooser } from '@/components/platform/DateTimeChooser';
import { SelectorCell } from './SelectorCell';

const CalendarIcon = drawIcon({
  grid: [24, 24],
  size: [22, 22],
  fill: Colors.Gray2,
  shapes: (color) => (
    <LinePath
      d="M5.5 5.5h13a1.5 1.5 0 0 1 1.5 1.5v11.5a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5V7a1.5 1.5 0 0 1 1.5-1.5ZM4 10h16M8 3.5v4M16 3.5v4"
      color={color}
      width={1.6}
    />
  ),
});

interface DatePickerCellProps {
  value?: Date;
  onChange: (value?: Date) => void;
}

/** Lets the user choose a date and time in the future. */
export const DatePickerCell = ({ value, onChange }: DatePickerCellProps) => {
  const [now, setNow] = useState(() => new Date());
  return (
    <DateTimeChooser value={value} minimum={now} onChange={onChange}>
      {(open) => (
        <SelectorCell
          value={value && format(value, 'MMM dd yyyy hh:mm bb')}
          placeholder="Date/Time"
          icon={<CalendarIcon />}
          onPress={() => {
            setNow(new Date());
            open();
          }}
        />
      )}
    </DateTimeChooser>
  );
};
