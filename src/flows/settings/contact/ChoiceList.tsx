import { useState } from 'react';
import { SelectList } from '@/components/forms/SelectList';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useSettingsNavigation } from '@/flows/settings/useSettingsNavigation';

interface ChoiceListProps<Choice> {
  choices: Choice[];
  selected?: Choice;
  titleOf: (choice: Choice) => string;
  onSelect: (choice: Choice) => void;
}

/** A page of choices: a press reports one and goes back to the form. */
export const ChoiceList = <Choice extends { id: string }>({
  choices,
  selected,
  titleOf,
  onSelect,
}: ChoiceListProps<Choice>) => {
  const { rpx } = useResponsiveContext();
  const { goBack } = useSettingsNavigation();
  const [chosen, setChosen] = useState(selected);
  return (
    <SelectList
      items={choices}
      selected={chosen}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <Typography.Text size={rpx(13)} color={Colors.Black}>
          {titleOf(item)}
        </Typography.Text>
      )}
      onSelect={(choice) => {
        setChosen(choice);
        onSelect(choice);
        goBack();
      }}
    />
  );
};
