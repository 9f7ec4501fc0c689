import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { focusField } from '@/components/forms/focusField';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { recognisedCode$ } from '@/services/signIn/recognisedCode$';

const debug = makeDebug('onboarding:sms-code');

export const kSmsCodeLength = 6;
const TIME_TO_SEE_IT = 2000;

const messageOf = (failure: unknown) => ((failure ?? {}) as { message?: string }).message;
export const isWrongCode = (failure: unknown) => messageOf(failure)?.includes('invalid-verification-code');

/** The message to show for a code that didn't work. */
export const explainSmsCodeFailure = (failure: unknown) =>
  isWrongCode(failure) ? 'Incorrect code. Please try again.' : messageOf(failure) || undefined;

interface SmsCodeOptions {
  onVerify?: (code: string) => Promise<unknown>;
  /** Verifies as soon as the last character is typed. */
  autoVerify?: boolean;
}

/** The state of a page that asks for the code from a text message. The page has to be in a stack. */
export const useSmsCode = ({ onVerify, autoVerify = true }: SmsCodeOptions) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [code, setCode] = useState('');
  const [errorMsg, setErrorMsg] = useState<string>();
  const [running, setRunning] = useState(0);
  const [finished, setFinished] = useState(false);
  const [autoVerified, setAutoVerified] = useState(false);
  /** Set by the page before its own back button goes back, so that leaving isn't delayed. */
  const backButtonPressed = useRef(false);
  const isCodeFilled = code.length === kSmsCodeLength;
  const hasFailed = errorMsg !== undefined;
  const field = useRef<TextInput>(null);

  const emptyCells = () => {
    setCode('');
    focusField(field.current);
  };
  /** Empties the cells and clears the error. Call it when another code has been requested. */
  const startAnew = () => {
    emptyCells();
    setErrorMsg(undefined);
  };

  /** The code that is being verified. Prevents a second request when the user types the code that was autofilled. */
  const underWay = useRef('');
  const onConfirm = usePersistFn(async (typed: string) => {
    if (!onVerify || typed === underWay.current) return;
    underWay.current = typed;
    setRunning((count) => count + 1);
    try {
      await onVerify(typed);
      setFinished(true);
    } catch (failure) {
      debug.error('error verify sms code: ', failure);
      setErrorMsg(explainSmsCodeFailure(failure));
      // After any other failure the code may still be valid, so keep it for a retry.
      if (isWrongCode(failure)) emptyCells();
    } finally {
      underWay.current = '';
      setRunning((count) => count - 1);
    }
  });
  useEffect(() => {
    // The stream is emptied when another code is requested, so that the same value counts as a change when it is
    // recognised again.
    const reading = recognisedCode$.subscribe(setCode);
    return () => reading.unsubscribe();
  }, []);
  useEffect(() => {
    if (autoVerify && code.length === kSmsCodeLength) void onConfirm(code);
  }, [autoVerify, code, onConfirm]);

  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  useEffect(() => {
    if (isCodeFilled || hasFailed) return;
    // If the page is left without a code, the phone itself has verified the number: show that for a moment.
    return navigation.addListener('beforeRemove', (event) => {
      const { action } = event.data;
      if (backButtonPressed.current || action.type === 'POP') return;
      event.preventDefault();
      if (leaving.current !== undefined) return;
      setAutoVerified(true);
      leaving.current = setTimeout(() => {
        backButtonPressed.current = true;
        navigation.dispatch(action);
      }, TIME_TO_SEE_IT);
    });
  }, [isCodeFilled, hasFailed, navigation]);

  return {
    code,
    setCode,
    field,
    startAnew,
    autoVerified,
    finished,
    errorMsg,
    isCodeFilled,
    filled: isCodeFilled,
    loading: running > 0,
    backButtonPressed,
    onConfirm,
  };
};
