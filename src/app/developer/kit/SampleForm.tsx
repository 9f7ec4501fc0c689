/*
 * A profile form that shows field validation next to a slow check of the user name. Values,
 * loading flags and custom errors live in `form`, and `field` turns them into props for an input.
 * Leaving the name field starts `checkName`, which marks the field as loading, waits for the
 * simulated answer and stores it as a custom error, and such an error disables "Save". Pressing
 * "Save" sends nothing; it only sets `interacted`.
 */
import { useState } from 'react';
import { Button } from '@/components/buttons/Button';
import { SelectorCell } from '@/components/cells/SelectorCell';
import { ErrorText } from '@/components/forms/ErrorText';
import { Input, type InputProps } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useForm } from '@/components/forms/useForm';
import { Typography } from '@/components/look/Typography';
import { US_STATES } from '@/domain/enums/addresses';
import { validateDecimal } from '@/domain/validators/validateDecimal';
import { validateEmail } from '@/domain/validators/validateEmail';
import { validateUSPhone } from '@/domain/validators/validateUSPhone';
import { validateUSState } from '@/domain/validators/validateUSState';
import { validateUserName } from '@/domain/validators/validateUserName';
import { sleep } from '@/services/async/sleep';

/** Simulates a check by the server: the name "taken" isn't free, and for "broken" the check fails. */
const isNameFree = async (name: string) => {
  // Long enough for the loading state of the field to be seen.
  await sleep(1200);
  // Rejects the promise, which takes `checkName` into its `catch` and so shows a different message
  // from that of a taken name.
  if (name === 'broken') throw new Error('No answer');
  return name !== 'taken';
};

export const SampleForm = ({ variant }: Pick<InputProps, 'variant'>) => {
  // `validateDecimal` is called here because it returns the validator, while the others are
  // validators themselves. `about` has none. The custom error of a name describes the text that
  // was checked, so the form is told to drop it once the text changes.
  const form = useForm(
    {
      username: { defaultValue: '', valid: validateUserName },
      email: { defaultValue: '', valid: validateEmail },
      phone: { defaultValue: '', valid: validateUSPhone },
      price: { defaultValue: '', valid: validateDecimal() },
      state: { defaultValue: '', valid: validateUSState },
      about: { defaultValue: '' },
    },
    { resetCustomErrorOnChange: true },
  );
  // Goes to true with the first "Save" and is not set back, so the fields stay in that mode until
  // the form is mounted anew.
  const [interacted, setInteracted] = useState(false);
  // Most fields spread the result into an `Input`; the state cell takes no such props, so its
  // `errorMsg` is read separately and drawn below it.
  const field = renderControlFormField(form, interacted);

  const checkName = async () => {
    // Only the checked copy is trimmed: " anna " is looked up as "anna", while the field keeps its
    // spaces.
    const name = form.value.username.trim();
    // A name that breaks the local rules is not sent to the check.
    if (validateUserName(name).type === 'invalid') return;
    // Loading also makes the input read-only, so the name can't change during the wait and the
    // answer belongs to what the field shows.
    form.loading.username(true);
    try {
      const isFree = await isNameFree(name);
      // Null clears an error left by an earlier check.
      form.error.username(isFree ? null : 'Sorry, this name is taken, please choose another one');
    } catch {
      form.error.username('Error while checking user name availability');
    }
    // Reached after success and failure alike, since the `catch` above doesn't throw again;
    // otherwise the field would stay locked.
    form.loading.username(false);
  };
  // Each press on the cell moves one state on. A value outside the list has index -1, so -1 + 1 =
  // 0 picks the first state, and the last one wraps round to 0 as well. With an empty list the
  // remainder is NaN and the lookup undefined, which the fallback turns into a string.
  const nextState = US_STATES[(US_STATES.indexOf(form.value.state) + 1) % US_STATES.length] ?? '';

  return (
    <>
      <Typography.Title>Your profile</Typography.Title>
      <Input
        {...field('username')}
        variant={variant}
        placeholder="User name"
        autoComplete="username"
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="ascii-capable"
        editable={!form.loadingState.username}
        onBlur={checkName}
      />
      <Input
        {...field('email')}
        variant={variant}
        placeholder="Email"
        autoComplete="email"
        autoCapitalize="none"
        keyboardType="email-address"
      />
      <Input
        {...field('phone')}
        variant={variant}
        placeholder="Phone"
        autoComplete="tel"
        keyboardType="phone-pad"
      />
      <Input {...field('price')} variant={variant} placeholder="Price" keyboardType="decimal-pad" />
      <SelectorCell
        value={form.value.state}
        placeholder="Select State"
        onPress={() => form.update.state(nextState)}
      />
      {field('state').errorMsg && <ErrorText>{field('state').errorMsg}</ErrorText>}
      <Input {...field('about')} variant={variant} placeholder="About you" multiline />
      <Button title="Save" disabled={!!form.customErrors.username} onPress={() => setInteracted(true)} />
    </>
  );
};
