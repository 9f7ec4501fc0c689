import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { ValidationResult } from '@/domain/validators/ValidationResult';
import { PillsSelectorCell } from '@/flows/golive/pills/PillsSelectorCell';
import { SectionHeading } from '@/flows/golive/SectionHeading';
import { useObservable } from '@/services/observables/useObservable';
import { type ActiveEventTemplate, imageKeyPath, isWithInRange, nameKeyPath } from './ActiveEventTemplate';
import { allActiveEventTemplates } from './allActiveEventTemplates';

const none: ActiveEventTemplate[] = [];

interface EventSelectionCellProps {
  value: ActiveEventTemplate[];
  update: (value: ActiveEventTemplate[]) => void;
  valid: ValidationResult;
  /** When the show starts. Events that don't take place then can't be chosen. */
  date?: Date;
}

export const EventSelectionCell = ({ value, update, valid, date }: EventSelectionCellProps) => {
  const { rpx } = useResponsiveContext();
  const templates = useObservable(allActiveEventTemplates, 'all-active-event-templates', none);
  return (
    <View>
      <SectionHeading title="Event & Rows" note="Optional" />
      <PillsSelectorCell
        title="Events"
        allOptions={templates}
        selected={value}
        onChange={update}
        pillTitle={nameKeyPath}
        pillImage={imageKeyPath}
        maxItems={1}
        pillDisabled={(template) => !!date && !isWithInRange(date)(template)}
        onPageViewed={(events) => events.upcomingShowInfoEventsSelectionPageViewed()}
      />
      {valid.type === 'invalid' && (
        <Typography.Text semiBold size={rpx(10)} color="#ff4d4f" aria-live="polite">
          {valid.msg}
        </Typography.Text>
      )}
    </View>
  );
};
