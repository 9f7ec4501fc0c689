import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ContainerWithErrorTip } from '@/components/forms/ContainerWithErrorTip';
import { Input } from '@/components/forms/Input';
import PhoneNumberInput from '@/components/forms/PhoneNumberInput';
import SwitchBtn from '@/components/forms/SwitchBtn';
import { TextControl } from '@/components/forms/TextControl';
import Tooltip from '@/components/forms/Tooltip';
import { usePhoneNumberInputs } from '@/components/forms/usePhoneNumberInputs';
import { HStack } from '@/components/layout/HStack';
import { Typography } from '@/components/look/Typography';
import { KitColumn } from './KitColumn';
import { SampleForm } from './SampleForm';

const PhoneSample = () => {
  const { prefix, phone, isValid, onPrefixChange, onPhoneChange } = usePhoneNumberInputs();
  return (
    <>
      <PhoneNumberInput
        prefix={{ value: prefix, onChange: onPrefixChange, inputStyle: { color: 'white' } }}
        phone={{ value: phone, onChange: onPhoneChange, inputStyle: { color: 'white' }, autoFocus: false }}
      />
      <Typography.Label align="center">{isValid ? 'A valid number' : 'Not a number yet'}</Typography.Label>
    </>
  );
};

const ControlSamples = () => {
  const [text, setText] = useState('');
  const [isOn, setIsOn] = useState(true);
  const field = { value: text, onChangeText: setText };
  return (
    <>
      <PhoneSample />
      <ContainerWithErrorTip
        errorMsg={text.includes(' ') ? 'No blanks, please\nOne word will do' : undefined}
      >
        <TextControl {...field} placeholder="One word" status={text.includes(' ') ? 'invalid' : undefined} />
      </ContainerWithErrorTip>
      <TextControl {...field} placeholder="Busy" status="loading" />
      <TextControl {...field} placeholder="Valid" status="valid" />
      <TextControl {...field} placeholder="Invalid once left" status="invalid" errorOnTheFlyDisabled />
      <HStack>
        <Typography.Text>Tell me about new shows</Typography.Text>
        <SwitchBtn value={isOn} toggleSwitch={setIsOn} />
      </HStack>
      <HStack>
        <Typography.Text>Off for now</Typography.Text>
        <SwitchBtn disabled />
      </HStack>
      <Tooltip visible={isOn} title="Your order is being processed" containerStyle={styles.tooltip}>
        <Button title="Buy now" />
      </Tooltip>
    </>
  );
};

const Forms = () => (
  <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
    <KitColumn look="light">
      <SampleForm />
      <Input placeholder="Outlined" variant="noBackground" />
    </KitColumn>
    <KitColumn look="dark">
      <SampleForm />
    </KitColumn>
    <KitColumn look="dark">
      <ControlSamples />
    </KitColumn>
  </ScrollView>
);
export default Forms;

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap' },
  tooltip: { marginTop: 50 },
});
