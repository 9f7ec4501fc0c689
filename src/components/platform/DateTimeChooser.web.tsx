import { format } from 'date-fns/format';
import { type ChangeEvent, type FocusEvent, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import '@/components/forms/browserFields';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { useCalmMessage } from '@/components/forms/useCalmMessage';
import { useFieldColors } from '@/components/forms/useFieldColors';
import { useInputMetrics } from '@/components/forms/useInputMetrics';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import type { DateTimeChooserProps } from './DateTimeChooser';

const textsOf = (moment: Date) => ({ date: format(moment, 'yyyy-MM-dd'), time: format(moment, 'HH:mm') });
type Texts = ReturnType<typeof textsOf>;
const join = ({ date, time }: Texts) => `${date}T${time}`;

/** The browser's own fields for date and time, below the button: not every browser has one picker for both. */
export const DateTimeChooser = ({ value, minimum, onChange, children }: DateTimeChooserProps) => {
  const { rpx } = useResponsiveContext();
  const { borderRadius, padding, borderWidth, contentHeight } = useInputMetrics();
  const colors = useFieldColors();
  const isDarkMode = useIsDarkMode();
  const dateField = useRef<HTMLInputElement>(null);
  /** Initial values of the fields. They stay the same: a new default would clear a field with an invalid date. */
  const [start, setStart] = useState<Texts>();
  /** Kept as text: with a `Date`, a day that lacks this hour would also change the hour for the next day chosen. */
  const [chosen, setChosen] = useState<Texts>();
  const [isTypingDay, setIsTypingDay] = useState(false);
  const isOpen = chosen !== undefined;
  const earliest = textsOf(minimum);
  /** Returns why this date and time can't be chosen. They stay in the fields, to be corrected there. */
  const refusalOf = (moment: Texts) => {
    // Not a valid date, or a year like 27.
    if (moment.date < '1000') return 'Please enter a valid date';
    return join(moment) < join(earliest) ? 'This time has passed' : undefined;
  };
  // The year is typed last, and until then the date is mostly in the past.
  const isUnfinished = isTypingDay && chosen && chosen.date < earliest.date;
  const message = useCalmMessage(
    chosen && !isUnfinished ? refusalOf(chosen) : undefined,
    chosen && join(chosen),
    isOpen,
  );
  useEffect(() => {
    if (isOpen) dateField.current?.focus();
  }, [isOpen]);

  const open = () => {
    if (isOpen) return dateField.current?.focus();
    const moment = textsOf(value ?? new Date());
    setStart(moment);
    setChosen(moment);
  };
  const choose = (moment: Texts) => {
    setChosen(moment);
    onChange(refusalOf(moment) ? undefined : new Date(join(moment)));
  };
  const fieldOf = (type: 'date' | 'time') =>
    chosen && {
      type,
      required: true,
      defaultValue: start?.[type],
      onChange: ({ target }: ChangeEvent<HTMLInputElement>) => {
        if (type === 'date') {
          setIsTypingDay(true);
          choose({ ...chosen, date: target.validity.rangeOverflow ? '' : target.value });
        } else if (target.value) choose({ ...chosen, time: target.value });
      },
      onBlur: ({ target }: FocusEvent<HTMLInputElement>) => {
        if (type === 'date') setIsTypingDay(false);
        // A half-typed time is replaced by the last complete one.
        else if (!target.value) target.value = chosen.time;
      },
      style: {
        // Otherwise, iPhones draw the field as a button with a size of its own.
        appearance: 'none',
        flex: 1,
        minWidth: 0,
        boxSizing: 'border-box',
        height: contentHeight + 2 * (padding + borderWidth),
        padding: `0 ${padding + borderWidth}px`,
        border: 'none',
        borderRadius,
        boxShadow: '0px 0px 3px rgba(0, 0, 0, 0.1)',
        font: `${rpx(14)}px ${FontFamily.Medium}`,
        color: colors.text,
        backgroundColor: colors.fill,
        outlineColor: colors.focus,
        colorScheme: isDarkMode ? 'dark' : 'light',
        // When the browser scrolls to the focused field, the message below it comes into view too.
        scrollMarginBottom: rpx(30),
      } as const,
    };
  return (
    <View>
      {children(open)}
      {isOpen && (
        <View style={{ flexDirection: 'row', gap: rpx(8), marginTop: rpx(8) }}>
          <input
            ref={dateField}
            aria-label="Date"
            min={earliest.date}
            max="9999-12-31"
            {...fieldOf('date')}
          />
          <input aria-label="Time" {...fieldOf('time')} />
        </View>
      )}
      <FieldMessage message={message} />
    </View>
  );
};
