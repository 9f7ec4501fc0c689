import { useEffect, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { LinkButton } from '@/components/buttons/LinkButton';
import { focusField } from '@/components/forms/focusField';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useDraft } from '@/components/modals/useDraft';
import { useNavBack } from '@/components/navigation/useNavBack';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { Panel } from '@/components/sheets/Panel';
import { useRoomInSheet } from '@/components/sheets/useRoomInSheet';
import type { AddressValues } from '@/domain/address/addressFormOptions';
import { sampleAddress } from '@/domain/address/sampleAddress';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { config } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { AddressDetailForm } from './AddressDetailForm';
import type { AddressDetailParams } from './AddressParamList';
import { useAddressDetailForm, useFillIn } from './useAddressDetailForm';
import { useFillFirstAddress } from './useFillFirstAddress';

type AddressDetailPageContentProps = AddressDetailParams & {
  /** True inside another page, which then does the scrolling. */
  isInline?: boolean;
};

const trimmed = (values: AddressValues) =>
  Object.fromEntries(
    Object.entries(values).map(([field, text]) => [field, text.trim()]),
  ) as unknown as AddressValues;

const AddressDetailPageContent = ({
  existing,
  onComplete,
  defaultAddressValues,
  type,
  callToAction = 'Save',
  onPageViewed,
  isInline,
  ...pickers
}: AddressDetailPageContentProps) => {
  const { rpx } = useResponsiveContext();
  const form = useAddressDetailForm(defaultAddressValues);
  const [interacted, setInteracted] = useState(false);
  const firstInvalid = useRef<TextInput & View>(null);
  const [isNew, setIsNew] = useState(!existing);
  useFillFirstAddress(form, { isNew, supportedCountries: pickers.supportedCountries });
  useSetIQKeyboardManager(true);
  useRoomInSheet();
  usePageViewTracking((events) => onPageViewed?.(events));

  const fill = useFillIn(form);
  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      const address = typeof existing === 'function' ? await existing() : existing;
      if (!isCurrent) return;
      if (address) fill(address);
      else setIsNew(true);
    };
    load().catch(onErrorIgnore);
    return () => {
      isCurrent = false;
    };
  }, [existing, fill]);

  const close = useNavBack();
  const { loading, onPromise: submit } = useOnPromise(() => onComplete(trimmed(form.value), close));
  const isTouched = Object.keys(form.touched).length > 0;
  useDraft(!isInline && !loading && isTouched);
  const save = () => {
    if (form.allValid) return submit();
    setInteracted(true);
    // In browsers, this also scrolls the field and its message into view.
    focusField(firstInvalid.current);
  };
  return (
    <Panel
      isInline={isInline}
      unsavedHint={
        isTouched || form.allValid
          ? 'The new address is not saved yet. Press "Save" to use it, or close the form.'
          : undefined
      }
      bar={
        <View style={{ gap: rpx(12) }}>
          {!config.isProd && (
            <LinkButton
              title="Use fake address"
              textStyle={{ color: Colors.Gray7 }}
              onPress={() => form.updateAll(sampleAddress)}
              style={{ alignSelf: 'center' }}
            />
          )}
          <Button
            title={callToAction}
            backgroundColor={type === 'seller' ? undefined : Colors.Black}
            loading={loading}
            onPress={save}
          />
        </View>
      }
    >
      {type === 'seller' && (
        <Typography.Text mb={rpx(16)} color={Colors.Gray2}>
          This name and address that will appear in your shipping labels.
        </Typography.Text>
      )}
      <AddressDetailForm
        {...pickers}
        form={form}
        interacted={interacted}
        firstInvalid={firstInvalid}
        editable={!loading}
        isRowLayout
        variant="noBackground"
        showSectionTitle={false}
      />
    </Panel>
  );
};
export default AddressDetailPageContent;
