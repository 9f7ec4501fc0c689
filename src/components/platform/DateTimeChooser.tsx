import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { type ReactElement, useState } from 'react';
import { Keyboard, Platform, View } from 'react-native';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { usePersistFn } from '@/services/async/usePersistFn';

export interface DateTimeChooserProps {
  value?: Date;
  minimum: Date;
  /** Called with none while what is typed is no moment, or one before the minimum. */
  onChange: (value?: Date) => void;
  /** What is pressed to choose. */
  children: (open: () => void) => ReactElement;
}

/** Lets the user choose a day and a time of day, in the device's own way. */
export const DateTimeChooser = ({ value, minimum, onChange, children }: DateTimeChooserProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const [hasPassed, setHasPassed] = useState(false);
  /** Android's dialog for the time knows no minimum. */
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
      // It unfolds below, where the keyboard of the field before may stand.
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
