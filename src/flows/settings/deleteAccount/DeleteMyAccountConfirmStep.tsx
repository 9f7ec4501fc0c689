import { StyleSheet, View } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { withConfirmation } from '@/components/modals/withConfirmation';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

interface DeleteMyAccountConfirmStepProps {
  onCancel: () => void;
  onDelete: () => Promise<void>;
}

const lastQuestion = {
  title: 'Are you sure',
  message: "You won't be able to recover this account",
  action: 'Delete',
};

export const DeleteMyAccountConfirmStep = ({ onCancel, onDelete }: DeleteMyAccountConfirmStepProps) => {
  const { rpx } = useResponsiveContext();
  const profile = useCurrentUserProfile();
  const { loading, onPromise: remove } = useOnPromise(onDelete);
  return (
    <View style={{ flex: 1, gap: rpx(5), padding: rpx(20) }}>
      <View style={[styles.question, { gap: rpx(18) }]}>
        <WiredAvatar
          avatar={profile?.avatar}
          type="noShows"
          size={rpx(75)}
          fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(14) }} />}
        />
        <Typography.Text align="center">
          Thanks for using Zezozoredaz! Are you sure you want to delete your account? This action cannot be
          undone.
        </Typography.Text>
      </View>
      <Button title="Cancel" backgroundColor={Colors.Gray6} onPress={onCancel} />
      <Button
        title="Delete Account"
        backgroundColor={Colors.Red}
        loading={loading}
        onPress={() => withConfirmation(remove, lastQuestion)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ question: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
