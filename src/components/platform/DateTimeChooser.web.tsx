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

/** The browser's own fields, below what is pressed: only Chromium has one chooser for both day and time. */
export const DateTimeChooser = ({ value, minimum, onChange, children }: DateTimeChooserProps) => {
  const { rpx } = useResponsiveContext();
  const { borderRadius, padding, borderWidth, contentHeight } = useInputMetrics();
  const colors = useFieldColors();
  const isDarkMode = useIsDarkMode();
  const dateField = useRef<HTMLInputElement>(null);
  /** A new default would empty a field whose day can't be read. */
  const [start, setStart] = useState<Texts>();
  /** As the fields write them, so that a day without this hour doesn't move the hour of the next. */
  const [chosen, setChosen] = useState<Texts>();
  const [isTypingDay, setIsTypingDay] = useState(false);
  const isOpen = chosen !== undefined;
  const earliest = textsOf(minimum);
  /** Why such a moment is not chosen. It stays in the fields, to be put right there. */
  const refusalOf = (moment: Texts) => {
    // None that can be read, or a year like 27.
    if (moment.date < '1000') return 'Please enter a valid date';
    return join(moment) < join(earliest) ? 'This time has passed' : undefined;
  };
  // The year comes last, and most days have passed until it is there.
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
        // A half-typed time takes nothing back.
        else if (!target.value) target.value = chosen.time;
      },
      style: {
        // iPhones would draw a button, of a size of its own.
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
        // The message below comes into view as well.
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
