import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { Observable } from 'rxjs';
import { RoundedPreviewCell } from '@/components/cells/RoundedPreviewCell';
import { ContainerWithErrorTip } from '@/components/forms/ContainerWithErrorTip';
import { maskPhoneNumber } from '@/components/forms/maskPhoneNumber';
import type { PhoneBoxProps } from '@/components/forms/PhoneBox';
import PhoneNumberInput from '@/components/forms/PhoneNumberInput';
import { usePhoneNumberInputs } from '@/components/forms/usePhoneNumberInputs';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useHasGone } from '@/services/async/useHasGone';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { PhoneIcon } from './icons';
import { RequiredTitle } from './RequiredTitle';
import {
  forgetCheckedPhoneNumber,
  useCheckGuestPhoneNumber,
  wasPhoneNumberChecked,
} from './useCheckGuestPhoneNumber';

interface GuestCheckoutPhoneNumberCellProps {
  /** The element in which the phone sign-in may show a captcha. */
  captchaId: string;
  /** Phone numbers to fill in, such as the one in a selected address. An empty string empties the field. */
  updates$: Observable<string>;
  /** Called with an empty string while the number isn't valid. */
  onChange: (phoneNumber: string) => void;
  isTitleHidden?: boolean;
}

/** Delay before the number is looked up, in ms. If the user has left the page by then, it isn't looked up. */
const LOOKUP_DELAY = 500;

/** Asks a guest for a phone number, and offers to sign in if the number already has an account. */
export const GuestCheckoutPhoneNumberCell = ({
  captchaId,
  updates$,
  onChange,
  isTitleHidden = false,
}: GuestCheckoutPhoneNumberCellProps) => {
  const { rpx } = useResponsiveContext();
  const navigation = useNavigation();
  const { prefix, phone, isValid, onPrefixChange, onPhoneChange } = usePhoneNumberInputs();
  const [isLookingUp, setIsLookingUp] = useState(false);
  const check = useCheckGuestPhoneNumber();
  const hasGone = useHasGone();
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  const report = usePersistFn(onChange);
  useEffect(() => {
    report(isValid ? prefix + phone : '');
  }, [report, isValid, prefix, phone]);

  const lookUp = usePersistFn(async (phoneNumber: string) => {
    setIsLookingUp(true);
    try {
      await check(phoneNumber, captchaId, () => !hasGone.current);
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      setIsLookingUp(false);
    }
  });
  const onFocus = () => {
    // A browser's own dialog takes the focus from the field and gives it back: the number then isn't checked again.
    if (leaving.current === undefined) forgetCheckedPhoneNumber();
    clearTimeout(leaving.current);
    leaving.current = undefined;
  };
  const onBlur = () => {
    if (!isValid) return;
    clearTimeout(leaving.current);
    const phoneNumber = prefix + phone;
    leaving.current = setTimeout(() => {
      leaving.current = undefined;
      if (navigation.isFocused() && !wasPhoneNumberChecked(phoneNumber)) void lookUp(phoneNumber);
    }, LOOKUP_DELAY);
  };
  const takeOver = usePersistFn((phoneNumber: string) => {
    onPhoneChange(phoneNumber);
    if (!phoneNumber) return;
    const shown = maskPhoneNumber(phoneNumber, prefix === '+1');
    void lookUp(shown.startsWith('+') ? shown : prefix + shown);
  });
  useEffect(() => {
    const updates = updates$.subscribe(takeOver);
    return () => updates.unsubscribe();
  }, [updates$, takeOver]);

  const box: PhoneBoxProps = {
    disabled: isLookingUp,
    keyboardAppearance: 'light',
    containerStyle: styles.box,
    inputStyle: [styles.text, { fontSize: rpx(14) }],
  };
  return (
    <View>
      {!isTitleHidden && <RequiredTitle title="Phone Number" />}
      <RoundedPreviewCell
        noGradientBorder
        WrapperView={View}
        style={styles.cell}
        icon={<PhoneIcon size={rpx(22)} />}
        accessory={isLookingUp ? <ActivityIndicator size="small" color={Colors.Gray3} /> : null}
      >
        <ContainerWithErrorTip>
          <PhoneNumberInput
            prefix={{
              ...box,
              value: prefix,
              editable: false,
              onChange: onPrefixChange,
              containerStyle: [styles.box, { width: rpx(28) }],
            }}
            phone={{
              ...box,
              value: phone,
              onChange: onPhoneChange,
              autoFocus: false,
              onFocus,
              onBlur,
            }}
            style={{ height: rpx(30) }}
          />
        </ContainerWithErrorTip>
      </RoundedPreviewCell>
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { borderRadius: 10, backgroundColor: Colors.White },
  box: { borderBottomWidth: 0, marginLeft: 0 },
  text: { textAlign: 'left' },
});
