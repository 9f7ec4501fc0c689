import { useState } from 'react';
import { useLoading } from '@/components/actions/useLoading';
import { AngularGradientButton } from '@/components/buttons/AngularGradientButton';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { Button } from '@/components/buttons/Button';
import { ButtonVariant } from '@/components/buttons/ButtonVariant';
import { CircleButtonStepper } from '@/components/buttons/CircleButtonStepper';
import { DefaultButtonVariantProvider } from '@/components/buttons/DefaultButtonVariantProvider';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { LinearGradientBorder } from '@/components/buttons/LinearGradientBorder';
import { LinerGradientBorderPropsPresets } from '@/components/buttons/LinerGradientBorderPropsPresets';
import { LinkButton } from '@/components/buttons/LinkButton';
import { LoadableButton } from '@/components/buttons/LoadableButton';
import { TinyButton } from '@/components/buttons/TinyButton';
import { VariantButton } from '@/components/buttons/VariantButton';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { ThemedBackIcon } from '@/components/header/ThemedBackIcon';
import { Center } from '@/components/layout/Center';
import { Colors } from '@/components/look/Colors';
import { Shadow2Style } from '@/components/look/Shadow2Style';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { CancelError } from '@/services/errors/CancelError';
import { BothStyles } from './BothStyles';
import { KitGroup } from './KitGroup';

const seconds = (count: number) => new Promise((resolve) => setTimeout(resolve, 1000 * count));
const fail = async (error: Error) => {
  await seconds(0.5);
  throw error;
};

const Buttons = () => (
  <DefaultButtonVariantProvider ButtonVariant={ButtonVariant}>
    <BothStyles>
      <Samples />
    </BothStyles>
  </DefaultButtonVariantProvider>
);
export default Buttons;

const Samples = () => {
  const { primaryDarkColor } = useTheme().colors;
  const [quantity, setQuantity] = useState(1);
  const [isEntering, setIsEntering] = useState(false);
  const loading = useLoading();
  return (
    <>
      <KitGroup title="Buttons">
        <Button title="Got it!" />
        <Button title="Bid $48" backgroundColor={Colors.Lime} />
        <Button title="Cancel" backgroundColor={Colors.Gray6} />
        <Button title="Delete Account" backgroundColor={Colors.Red} />
        <Button title="Next" disabled />
        <Button title="Saving" loading />
        <Button title="Back" icon={<ThemedBackIcon size={20} fill="#fff" />} />
      </KitGroup>
      <KitGroup title="Actions">
        <AsyncButton title="Save" onPress={() => seconds(2)} />
        <AsyncButton title="Fail" onPress={() => fail(new Error('Your card was declined.'))} />
        <AsyncButton title="Back out" onPress={() => fail(new CancelError('login ended'))} />
        <Button
          title="Block for 2 s"
          backgroundColor={Colors.Gray1}
          onPress={async () => {
            loading.show();
            await seconds(2);
            loading.hide();
          }}
        />
      </KitGroup>
      <KitGroup title="Variants">
        <VariantButton>Save</VariantButton>
        <LoadableButton
          Variant={AngularGradientButton}
          activityIndicatorColor="black"
          loading={isEntering}
          onPress={async () => {
            setIsEntering(true);
            await seconds(2);
            setIsEntering(false);
          }}
        >
          Enter Giveaway
        </LoadableButton>
      </KitGroup>
      <KitGroup title="Small ones">
        <TinyButton title="Copy" />
        <TinyButton title="Track" backgroundColor={primaryDarkColor} href="https://example.com" />
        <TinyButton title="Copy" loading />
        <LinkButton title="Return policy" url="https://example.com" />
        <HeaderBackIcon fill={Colors.Gray3} />
        <ThemedBackIcon />
      </KitGroup>
      <KitGroup title="Edges">
        <GradientBorder
          colors={['#ffffff80', '#7d7d7d45']}
          innerBgColor="#141414"
          borderWidth={1.5}
          borderRadius={16}
          style={{ width: 150 }}
        >
          <Center style={{ height: 64 }}>
            <Typography.Label color="#fff">Seller of the week</Typography.Label>
          </Center>
        </GradientBorder>
        <LinearGradientBorder
          borderRadius={9999}
          {...LinerGradientBorderPropsPresets.asShadow}
          style={[{ padding: 6 }, Shadow2Style]}
        >
          <HeaderBackIcon size={28} />
        </LinearGradientBorder>
      </KitGroup>
      <KitGroup title="Stepper, 1 to 100">
        <Center style={{ backgroundColor: '#fff', padding: 12, borderRadius: 16 }}>
          <CircleButtonStepper current={quantity} min={1} max={100} onChange={setQuantity} />
        </Center>
      </KitGroup>
    </>
  );
};
