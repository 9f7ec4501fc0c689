import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Observable } from 'rxjs';
import { useEmailTextControl } from '@/appComponents/email/useEmailTextControl';
import { RoundedPreviewCell } from '@/components/cells/RoundedPreviewCell';
import { ContainerWithErrorTip } from '@/components/forms/ContainerWithErrorTip';
import { TextControl } from '@/components/forms/TextControl';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { TextLink } from '@/flows/purchase/preview/TextLink';
import { usePersistFn } from '@/services/async/usePersistFn';
import { EmailIcon } from './icons';
import { RequiredTitle } from './RequiredTitle';

interface GuestCheckoutEmailCellProps {
  /** Email addresses to fill in, such as the one in a selected address. An empty string empties the field. */
  updates$: Observable<string>;
  /** Called with an empty string while the email address isn't valid. */
  onChange: (email: string) => void;
  isTitleHidden?: boolean;
}

/** Asks a guest for the email address of the receipt. */
export const GuestCheckoutEmailCell = ({
  updates$,
  onChange,
  isTitleHidden = false,
}: GuestCheckoutEmailCellProps) => {
  const { rpx } = useResponsiveContext();
  const control = useEmailTextControl({ enableSuggestion: true });
  const { email, isValid, status, errorMsg, suggestion } = control;

  const report = usePersistFn(onChange);
  useEffect(() => {
    report(isValid ? email.trim() : '');
  }, [report, isValid, email]);
  const takeOver = usePersistFn(control.onChange);
  useEffect(() => {
    const updates = updates$.subscribe(takeOver);
    return () => updates.unsubscribe();
  }, [updates$, takeOver]);

  return (
    <View>
      {!isTitleHidden && <RequiredTitle title="Email" />}
      <RoundedPreviewCell
        noGradientBorder
        WrapperView={View}
        style={styles.cell}
        icon={<EmailIcon size={rpx(22)} />}
        accessory={null}
      >
        <ContainerWithErrorTip errorMsg={errorMsg}>
          <TextControl
            scaled={rpx}
            value={email}
            onChangeText={control.onChange}
            onFocus={control.onFocus}
            onBlur={control.onBlur}
            status={status}
            showValidStatus={false}
            placeholder="Email"
            keyboardType="email-address"
            keyboardAppearance="light"
            autoComplete="email"
            autoCapitalize="none"
            autoCorrect={false}
            backgroundColor="transparent"
            borderColor="transparent"
            selectionColor={Colors.Purple}
            style={{ height: rpx(30) }}
            inputStyle={[styles.text, { paddingLeft: 0 }]}
          />
        </ContainerWithErrorTip>
      </RoundedPreviewCell>
      {suggestion && (
        <Typography.Text
          size={rpx(12)}
          lineHeight={rpx(18)}
          color={Colors.Gray7}
          style={{ marginTop: rpx(6), marginHorizontal: rpx(14) }}
        >
          Did you mean:{' '}
          <TextLink semiBold color={Colors.Purple} onPress={() => control.onChange(suggestion.full)}>
            {suggestion.full}
          </TextLink>
        </Typography.Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { borderRadius: 10, backgroundColor: Colors.White },
  text: { color: Colors.Black },
});
