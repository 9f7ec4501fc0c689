import { useEffect } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useForm } from '@/components/forms/useForm';
import { MassUnit } from '@/domain/enums/listings';
import type { ListWeight } from '@/domain/listing/Listing';
import { optional } from '@/domain/validators/optional';
import { usePersistFn } from '@/services/async/usePersistFn';
import { InputNumber } from './InputNumber';
import { PackageRow } from './PackageRow';
import { checkOunces, notNegative } from './packageChecks';

interface EditWeightInfoProps {
  /** Initial value: later changes of this prop are ignored. */
  value?: ListWeight;
  update: (weight: ListWeight, isPrefill: boolean) => void;
  titleStyle?: StyleProp<TextStyle>;
}
type SingleWeight = Extract<ListWeight, { type: 'singleUnit' }>;
type PoundWeight = Extract<ListWeight, { type: 'poundWithOunce' }>;

/** Holds the numbers of both weight types, so that changing the unit loses none. */
type WeightValues = Pick<SingleWeight, 'value' | 'unit'> &
  Pick<PoundWeight, 'lbValue' | 'ozValue'> & { type: ListWeight['type'] };

const POUNDS_AND_OUNCES = `${MassUnit.lb},${MassUnit.oz}`;
const units = [
  ...Object.values(MassUnit).map((unit) => ({ label: unit, value: unit })),
  { label: 'lb, oz', value: POUNDS_AND_OUNCES },
];

const weightOf = ({ type, value, unit, lbValue, ozValue }: WeightValues): ListWeight =>
  type === 'singleUnit' ? { type, value, unit } : { type, lbValue, ozValue };

export const EditWeightInfo = ({ value, update, titleStyle }: EditWeightInfoProps) => {
  const single = value?.type === 'singleUnit' ? value : undefined;
  const pounds = value?.type === 'poundWithOunce' ? value : undefined;
  const form = useForm<WeightValues>({
    type: { defaultValue: value?.type ?? 'singleUnit', valid: optional },
    value: { defaultValue: single?.value ?? 0, valid: notNegative('Weight value') },
    lbValue: { defaultValue: pounds?.lbValue ?? 0, valid: notNegative('Weight value') },
    ozValue: { defaultValue: pounds?.ozValue ?? 0, valid: checkOunces },
    unit: { defaultValue: single?.unit ?? MassUnit.kg, valid: optional },
  });
  const report = usePersistFn(update);
  const isPrefill = !Object.keys(form.touched).length;
  useEffect(() => report(weightOf(form.value), isPrefill), [report, form.value, isPrefill]);

  const isSingle = form.value.type === 'singleUnit';
  const chooseUnit = (unit: string) => {
    const isPounds = unit === POUNDS_AND_OUNCES;
    form.update.type(isPounds ? 'poundWithOunce' : 'singleUnit');
    if (!isPounds) form.update.unit(unit as MassUnit);
  };
  const box = (label: string, name: 'lbValue' | 'ozValue', suffix: string) => {
    const { onChangeText, ...field } = renderControlFormField(form, true)(name);
    return (
      <InputNumber
        key={name}
        {...field}
        label={label}
        suffix={suffix}
        numberType="integer"
        update={(number = 0) => onChangeText(number)}
      />
    );
  };
  return (
    <PackageRow
      title="Item Weight"
      titleStyle={titleStyle}
      items={units}
      value={isSingle ? form.value.unit : POUNDS_AND_OUNCES}
      update={chooseUnit}
    >
      {isSingle ? (
        <InputNumber
          key="value"
          label="Weight"
          value={form.value.value}
          update={(number = 0) => form.update.value(number)}
        />
      ) : (
        [box('Pounds', 'lbValue', 'lb'), box('Ounces', 'ozValue', 'oz')]
      )}
      <View style={{ flex: isSingle ? 2 : 1 }} />
    </PackageRow>
  );
};
