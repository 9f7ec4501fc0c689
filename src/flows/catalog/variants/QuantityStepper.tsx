import { HStack } from '@/components/layout/HStack';
import { Typography } from '@/components/look/Typography';
import { Stepper } from '@/flows/catalog/fields/Stepper';

interface QuantityStepperProps {
  title: string;
  value: number;
  update: (value: number) => void;
}

export const QuantityStepper = ({ title, value, update }: QuantityStepperProps) => (
  <HStack>
    <Typography.Text bold size={14}>
      {title}
    </Typography.Text>
    <Stepper label={title} min={0} max={10_000} current={value} onChange={update} style={{ width: '40%' }} />
  </HStack>
);
