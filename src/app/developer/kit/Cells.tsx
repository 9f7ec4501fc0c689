import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { BoolSelectorCell } from '@/components/cells/BoolSelectorCell';
import { OnSwitchIndicator } from '@/components/cells/OnSwitchIndicator';
import { RoundedPreviewCell } from '@/components/cells/RoundedPreviewCell';
import { RoundedPreviewCellText } from '@/components/cells/RoundedPreviewCellText';
import { SelectorCell } from '@/components/cells/SelectorCell';
import { SelectorGroup } from '@/components/cells/SelectorGroup';
import { TableCell } from '@/components/cells/TableCell';
import { TableSection } from '@/components/cells/TableSection';
import { Collapsible } from '@/components/collapsible/Collapsible';
import { Input } from '@/components/forms/Input';
import { EditIcon } from '@/components/icons/EditIcon';
import { Typography } from '@/components/look/Typography';
import { SearchBar } from '@/components/search/SearchBar';
import { useStableRef } from '@/services/observables/useStableRef';
import { KitColumn } from './KitColumn';

const countries = [{ value: 'United States' }, { value: 'Canada' }, { value: 'France' }];

const Selectors = () => {
  const [isPractice, setIsPractice] = useState(false);
  const [country, setCountry] = useState('Canada');
  return (
    <>
      <SelectorCell placeholder="Select your order" />
      <SelectorCell value="CA - California" />
      <SelectorCell value="Not to be changed" readonly />
      <SelectorCell placeholder="Looking for your orders" loading />
      <BoolSelectorCell title="Practice Mode" value={isPractice} onChange={setIsPractice} />
      <SelectorGroup options={countries} value={country} onChange={setCountry} />
    </>
  );
};

const Tables = () => (
  <View style={styles.table}>
    <TableSection>
      <TableCell title="Notifications" renderIcon={() => <EditIcon fill="#794CF5" style={styles.icon} />} />
      <TableCell title="Followers" subtitle="1,204" />
      <TableCell title="Payouts" disabled />
    </TableSection>
  </View>
);

const Previews = () => (
  <>
    <RoundedPreviewCell icon={<EditIcon size={20} fill="#794CF5" />} onPress={() => {}}>
      <RoundedPreviewCellText>Ann Lee, 12 Main Street, Springfield, CA 90210</RoundedPreviewCellText>
    </RoundedPreviewCell>
    <RoundedPreviewCell accessory={<OnSwitchIndicator value />}>
      <RoundedPreviewCellText isError>This card has expired</RoundedPreviewCellText>
    </RoundedPreviewCell>
    <RoundedPreviewCell
      WrapperView={View}
      noGradientBorder
      accessory={null}
      contentContainerStyle={styles.bare}
    >
      <Input
        variant="noBackground"
        placeholder="Leave a gift message here (Optional) "
        style={styles.noEdge}
      />
    </RoundedPreviewCell>
  </>
);

const Searches = () => {
  const text = useStableRef(() => new BehaviorSubject(''));
  return (
    <>
      <SearchBar text={text} allowClear />
      <SearchBar text={text} loading placeholder="Search products" />
      <Collapsible.Panel header={<Typography.Label bold>DETAILS</Typography.Label>} caretColor="#555">
        <Typography.Paragraph>
          Hand-thrown stoneware, glazed twice. Each piece differs a little from the next.
        </Typography.Paragraph>
      </Collapsible.Panel>
      <Typography.Label>What follows moves up and down.</Typography.Label>
    </>
  );
};

const Cells = () => (
  <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
    <KitColumn look="light">
      <Selectors />
      <Tables />
    </KitColumn>
    <KitColumn look="light">
      <Previews />
      <Searches />
    </KitColumn>
    <KitColumn look="dark">
      <Selectors />
    </KitColumn>
  </ScrollView>
);
export default Cells;

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap' },
  table: { borderRadius: 12, overflow: 'hidden' },
  icon: { marginRight: 10 },
  bare: { padding: 0, paddingVertical: 1, paddingHorizontal: 0 },
  noEdge: { borderWidth: 0 },
});
