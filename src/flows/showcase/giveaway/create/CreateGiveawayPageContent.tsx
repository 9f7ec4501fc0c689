import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { LoadableButton } from '@/components/buttons/LoadableButton';
import { Colors } from '@/components/look/Colors';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { useRoomInSheet } from '@/components/sheets/useRoomInSheet';
import { type GiveawayConfigFormValue, isFormValueAllValid } from '@/domain/giveaway/giveawayForm';
import { GiveawayConfigForm, type GiveawayConfigFormProps } from './GiveawayConfigForm';

interface CreateGiveawayPageContentProps extends GiveawayConfigFormProps {
  onSave: (form: GiveawayConfigFormValue) => Promise<unknown>;
}

export const CreateGiveawayPageContent = ({ onSave, ...fields }: CreateGiveawayPageContentProps) => {
  const { form, listing } = fields;
  useSetIQKeyboardManager(true);
  useRoomInSheet();
  const { loading, onPromise: save } = useOnPromise(() => onSave(form));
  return (
    <PanelScrollViewProvider>
      <PanelScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
        <GiveawayConfigForm {...fields} />
      </PanelScrollView>
      <PanelBottomView style={styles.bar}>
        <LoadableButton
          loading={loading}
          disabled={loading || !isFormValueAllValid(form, listing)}
          onPress={save}
        >
          Save
        </LoadableButton>
        {/* The page before had its "Continue" button here: a double press on it must not press "Save". */}
        <SecondPressGuard key={String(useIsFocused())} />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, bar: { backgroundColor: Colors.White } });
