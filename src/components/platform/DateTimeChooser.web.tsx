import { format } from 'date-fns/format';
import { useRef } from 'react';
import { View } from 'react-native';
import type { DateTimeChooserProps } from './DateTimeChooser';

const asText = (date: Date) => format(date, "yyyy-MM-dd'T'HH:mm");

/** The browser's own chooser, hung on what is pressed. */
export const DateTimeChooser = ({ value, minimum, onChange, children }: DateTimeChooserProps) => {
  const field = useRef<HTMLInputElement>(null);
  return (
    <View>
      {children(() => field.current?.showPicker())}
      <input
        ref={field}
        type="datetime-local"
        tabIndex={-1}
        aria-hidden
        min={asText(minimum)}
        value={value ? asText(value) : ''}
        onChange={({ target }) => target.value && onChange(new Date(target.value))}
        style={{ position: 'absolute', bottom: 0, left: 0, width: '100%', opacity: 0, pointerEvents: 'none' }}
      />
    </View>
  );
};
