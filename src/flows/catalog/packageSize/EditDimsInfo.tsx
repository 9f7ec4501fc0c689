import { useEffect } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useForm } from '@/components/forms/useForm';
import { DistanceUnit } from '@/domain/enums/listings';
import type { ListDims } from '@/domain/listing/Listing';
import { optional } from '@/domain/validators/optional';
import { usePersistFn } from '@/services/async/usePersistFn';
import { InputNumber } from './InputNumber';
import { PackageRow } from './PackageRow';
import { sizeChecks } from './packageChecks';

interface EditDimsInfoProps {
  /** Initial value: later changes of this prop are ignored. */
  value?: ListDims;
  update: (dims: ListDims, isPrefill: boolean) => void;
  titleStyle?: StyleProp<TextStyle>;
}

const units = Object.values(DistanceUnit).map((unit) => ({ label: unit, value: unit }));

export const EditDimsInfo = ({ value, update, titleStyle }: EditDimsInfoProps) => {
  const form = useForm<ListDims>({
    width: { defaultValue: value?.width, valid: sizeChecks.width },
    height: { defaultValue: value?.height, valid: sizeChecks.height },
    depth: { defaultValue: value?.depth, valid: sizeChecks.depth },
    unit: { defaultValue: value?.unit ?? DistanceUnit.in, valid: optional },
  });
  const report = usePersistFn(update);
  const isPrefill = !Object.keys(form.touched).length;
  useEffect(() => report(form.value, isPrefill), [report, form.value, isPrefill]);
  const box = (title: string, name: 'width' | 'height' | 'depth', suffix?: string) => {
    const { onChangeText, ...field } = renderControlFormField(form, true)(name);
    return <InputNumber {...field} title={title} placeholder="0.00" suffix={suffix} update={onChangeText} />;
  };
  return (
    <PackageRow
      title="Item Size"
      titleStyle={titleStyle}
      items={units}
      value={form.value.unit}
      update={(unit) => form.update.unit(unit as ListDims['unit'])}
    >
      {box('Width', 'width', 'x')}
      {box('Length', 'height', 'x')}
      {box('Depth', 'depth')}
    </PackageRow>
  );
};
