import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { OnSwitchIndicator } from '@/components/cells/OnSwitchIndicator';
import { RoundedPreviewCell } from '@/components/cells/RoundedPreviewCell';
import { RoundedPreviewCellText } from '@/components/cells/RoundedPreviewCellText';
import { Input } from '@/components/forms/Input';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { GiveawayCondition } from '@/domain/giveaway/GiveawayCondition';
import type { GiveawayConfigFormValue } from '@/domain/giveaway/giveawayForm';
import type { Listing } from '@/domain/listing/Listing';
import { PrizeCell } from '@/flows/showcase/giveaway/PrizeCell';
import { PlusIcon } from '@/flows/showcase/listings/icons';
import { ImageSelector } from './ImageSelector';

export interface GiveawayConfigFormProps {
  listing: Listing | undefined;
  form: GiveawayConfigFormValue;
  onAddImage: () => void;
  onSelectListing: () => void;
  onFormUpdated: (form: GiveawayConfigFormValue) => void;
}

const sectionHorizontalPadding = 20;

const conditions = [
  { title: 'None', condition: undefined },
  { title: 'Share', condition: GiveawayCondition.Share },
];

export const GiveawayConfigForm = ({
  listing,
  form,
  onAddImage,
  onSelectListing,
  onFormUpdated,
}: GiveawayConfigFormProps) => {
  const change = (field: GiveawayConfigFormValue) => onFormUpdated({ ...form, ...field });
  return (
    <View style={styles.form}>
      <Section titleText="Images">
        <ImageSelector
          images={form.images ?? []}
          inset={sectionHorizontalPadding}
          onAddNew={onAddImage}
          onDelete={(url) => change({ images: form.images?.filter((image) => image !== url) })}
        />
      </Section>
      <Section titleText="Name">
        <Input
          aria-label="Name"
          variant="noBackground"
          value={form.name ?? ''}
          onChangeText={(name) => change({ name })}
        />
      </Section>
      <Section titleText="Description">
        <Input
          aria-label="Description"
          variant="noBackground"
          value={form.description ?? ''}
          onChangeText={(description) => change({ description })}
        />
      </Section>
      <Section titleText="Listing" isRequired>
        {listing ? (
          <PrizeCell listing={listing} variantId={form.variantId} onPress={onSelectListing} />
        ) : (
          <RoundedPreviewCell
            accessory={<PlusIcon size={28} fill={Colors.Gray1} />}
            onPress={onSelectListing}
          >
            <RoundedPreviewCellText>Add Listing</RoundedPreviewCellText>
          </RoundedPreviewCell>
        )}
      </Section>
      <Section titleText="Select condition">
        <View role="radiogroup" aria-label="Condition" style={styles.conditions}>
          {conditions.map(({ title, condition }) => (
            <ConditionItem
              key={title}
              title={title}
              isOn={form.condition === condition}
              onPress={() => change({ condition })}
            />
          ))}
        </View>
      </Section>
    </View>
  );
};

const Section = ({
  titleText,
  isRequired,
  children,
}: {
  titleText: string;
  isRequired?: boolean;
  children: ReactNode;
}) => (
  <View style={styles.section}>
    <Typography.Text bold size={10} color={Colors.Gray1} textTransform="uppercase">
      {titleText}
      {isRequired && <Typography.Text color={Colors.Purple}> *</Typography.Text>}
    </Typography.Text>
    {children}
  </View>
);

const ConditionItem = ({ title, isOn, onPress }: { title: string; isOn: boolean; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="radio" aria-checked={isOn} onPress={onPress}>
    <RoundedPreviewCell WrapperView={View} accessory={<OnSwitchIndicator value={isOn} />}>
      <RoundedPreviewCellText>{title}</RoundedPreviewCellText>
    </RoundedPreviewCell>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  form: { paddingVertical: 10, gap: 18 },
  section: { paddingHorizontal: sectionHorizontalPadding, gap: 8 },
  conditions: { gap: 8 },
});
