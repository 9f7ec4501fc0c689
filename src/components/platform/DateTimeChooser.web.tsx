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
const join = ({ date, time }: ReturnType<typeof textsOf>) => `${date}T${time}`;

/** The browser's own fields, below what is pressed: only Chromium has one chooser for both day and time. */
export const DateTimeChooser = ({ value, minimum, onChange, children }: DateTimeChooserProps) => {
  const { rpx } = useResponsiveContext();
  const { borderRadius, padding, borderWidth, contentHeight } = useInputMetrics();
  const colors = useFieldColors();
  const isDarkMode = useIsDarkMode();
  const dateField = useRef<HTMLInputElement>(null);
  /** As the fields write them, so that a day without this hour doesn't move the hour of the next. */
  const [chosen, setChosen] = useState<ReturnType<typeof textsOf>>();
  const isOpen = chosen !== undefined;
  const earliest = textsOf(minimum);
  /** Such a moment stays in the fields, as a later day may follow, but is not chosen. */
  const isTooEarly = (moment: typeof earliest) => join(moment) < join(earliest);
  const message = useCalmMessage(
    chosen && isTooEarly(chosen) ? 'This time has passed' : undefined,
    chosen?.time,
    isOpen,
  );
  useEffect(() => {
    if (isOpen) dateField.current?.focus();
  }, [isOpen]);

  const open = () => {
    if (isOpen) dateField.current?.focus();
    else setChosen(textsOf(value ?? new Date()));
  };
  const fieldOf = (type: 'date' | 'time') =>
    chosen && {
      type,
      required: true,
      defaultValue: chosen[type],
      onChange: ({ target }: ChangeEvent<HTMLInputElement>) => {
        // A half-typed date is none, or one of the year 2.
        if (!target.validity.valid) return;
        const changed = { ...chosen, [type]: target.value };
        setChosen(changed);
        onChange(isTooEarly(changed) ? undefined : new Date(join(changed)));
      },
      onBlur: ({ target }: FocusEvent<HTMLInputElement>) => {
        target.value = chosen[type];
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
