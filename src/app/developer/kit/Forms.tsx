import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useForm } from '@/components/forms/useForm';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { validateEmail } from '@/domain/validators/validateEmail';
import { validateUserName } from '@/domain/validators/validateUserName';

const Sample = () => {
  const form = useForm({
    username: { defaultValue: '', valid: validateUserName },
    email: { defaultValue: '', valid: validateEmail },
    about: { defaultValue: '' },
  });
  const [interacted, setInteracted] = useState(false);
  const field = renderControlFormField(form, interacted);
  return (
    <>
      <Input {...field('username')} placeholder="User name" />
      <Input {...field('email')} placeholder="Email" />
      <Input {...field('about')} placeholder="About you" multiline />
      <Input {...field('email')} placeholder="Email" variant="noBackground" />
      <Button title="Save" onPress={() => setInteracted(true)} />
    </>
  );
};

const Forms = () => (
  <ScrollView horizontal={false} contentContainerStyle={styles.page}>
    {(['light', 'dark'] as const).map((style) => (
      <UserInterfaceIdiomProvider key={style} name="kit" userInterfaceStyle={style}>
        <ScrollView
          contentContainerStyle={[styles.column, { backgroundColor: style === 'light' ? '#f5f5f7' : '#111' }]}
        >
          <Sample />
        </ScrollView>
      </UserInterfaceIdiomProvider>
    ))}
  </ScrollView>
);
export default Forms;

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap' },
  column: { width: 390, padding: 20, gap: 10 },
});
