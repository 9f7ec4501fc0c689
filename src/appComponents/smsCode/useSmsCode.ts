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
const isWrongCode = (failure: unknown) => messageOf(failure)?.includes('invalid-verification-code');

/** What a person may read of a code that did not work. */
export const explainSmsCodeFailure = (failure: unknown) =>
  isWrongCode(failure) ? 'Incorrect code. Please try again.' : messageOf(failure) || undefined;

interface SmsCodeOptions {
  onVerify?: (code: string) => Promise<unknown>;
  /** Verifies as soon as the last character is typed. */
  autoVerify?: boolean;
}

/** The state of a page of a stack that asks for the code of a text message. */
export const useSmsCode = ({ onVerify, autoVerify = true }: SmsCodeOptions) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [code, setCode] = useState('');
  const [errorMsg, setErrorMsg] = useState<string>();
  const [running, setRunning] = useState(0);
  const [finished, setFinished] = useState(false);
  const [autoVerified, setAutoVerified] = useState(false);
  /** The page sets it before it goes back by itself, which nothing holds up. */
  const backButtonPressed = useRef(false);
  const isCodeFilled = code.length === kSmsCodeLength;
  const hasFailed = errorMsg !== undefined;
  const field = useRef<TextInput>(null);

  const emptyCells = () => {
    setCode('');
    focusField(field.current);
  };
  /** For when another code is on its way. */
  const startAnew = () => {
    emptyCells();
    setErrorMsg(undefined);
  };

  /** A code counts once, and somebody may type to its end what the phone has read meanwhile. */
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
      // Any other failure may have spared the code: it stays for another try.
      if (isWrongCode(failure)) emptyCells();
    } finally {
      underWay.current = '';
      setRunning((count) => count - 1);
    }
  });
  useEffect(() => {
    // It is emptied as another code is asked for: a phone that then proves the number once more changes it again.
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
    // Whoever leaves without a code was recognised by the phone itself: it shows for a moment.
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
