import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { type ReactElement, useState } from 'react';
import { Keyboard, Platform, View } from 'react-native';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { usePersistFn } from '@/services/async/usePersistFn';

export interface DateTimeChooserProps {
  value?: Date;
  minimum: Date;
  /** Called with undefined while the input is invalid or before the minimum. */
  onChange: (value?: Date) => void;
  /** Renders the button that opens the chooser. */
  children: (open: () => void) => ReactElement;
}

/** Lets the user choose a day and a time of day, in the device's own way. */
export const DateTimeChooser = ({ value, minimum, onChange, children }: DateTimeChooserProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const [hasPassed, setHasPassed] = useState(false);
  /** Checks the minimum itself, because Android's time dialog can't. */
  const chooseTime = usePersistFn((moment: Date) => {
    setHasPassed(moment < minimum);
    onChange(moment < minimum ? undefined : moment);
  });
  const openAndroid = (mode: 'date' | 'time', from: Date, next: (chosen: Date) => void) =>
    DateTimePickerAndroid.open({
      mode,
      value: from,
      minimumDate: minimum,
      onChange: ({ type }, chosen) => {
        if (type === 'set' && chosen) next(chosen);
      },
    });
  const open = () => {
    if (Platform.OS === 'android')
      openAndroid('date', value ?? minimum, (day) => openAndroid('time', day, chooseTime));
    else {
      // The chooser opens below, where another field's keyboard may still be.
      Keyboard.dismiss();
      setIsOpen(!isOpen);
    }
  };
  return (
    <View>
      {children(open)}
      {isOpen && (
        <DateTimePicker
          mode="datetime"
          display="inline"
          value={value ?? minimum}
          minimumDate={minimum}
          onChange={(_, chosen) => chosen && onChange(chosen)}
        />
      )}
      <FieldMessage message={hasPassed ? 'This time has passed' : undefined} />
    </View>
  );
};
