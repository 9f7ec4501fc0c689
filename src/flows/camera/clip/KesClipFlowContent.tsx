import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { forOneUser } from '@/appComponents/login/SignedInOnly';
import { BackButton } from '@/components/buttons/BackButton';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { flowScreenOptions } from '@/components/navigation/flowScreenOptions';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import type { ClipParamList } from './ClipParamList';
import { ClipScreens } from './ClipScreens';
import { ClipUploadProvider } from './upload/ClipUploadProvider';

const Stack = createStackNavigator<ClipParamList>();

const screenOptions = flowScreenOptions({
  headerLeft: () => (
    <BackButton>
      <HeaderBackIcon />
    </BackButton>
  ),
});

interface FlowParams {
  screen?: string;
  params?: object;
}

/** Whether the flow can start on `screen`. A URL can name any screen, but can't contain the clip or file for it. */
const canBegin = (isEdit: boolean, { screen, params }: FlowParams) => {
  const has = (name: string) => typeof params === 'object' && params !== null && name in params;
  if (screen === '_clipInfo') return has(isEdit ? 'video' : 'videoUri');
  return !isEdit && (screen === undefined || screen === '_selectVideoForClip');
};

/** Posts a clip or edits one. */
const KesClipFlowContent = (params: FlowParams) => {
  const navigation = useAppModalNavigation();
  const isEdit = useRoute().name === 'editKesClip';
  const isLost = !canBegin(isEdit, params);
  useStatusBarStyle('dark');
  useEffect(() => {
    if (!isLost) return;
    if (isEdit) navigation.popTo('home');
    else navigation.replace('createKesClip');
  }, [isLost, isEdit, navigation]);
  if (isLost) return null;
  return (
    <ClipUploadProvider>
      <FlowFrame dismissible={false}>
        <Stack.Navigator screenOptions={screenOptions}>
          {spreadScreens(Stack.Screen, ClipScreens)}
        </Stack.Navigator>
      </FlowFrame>
    </ClipUploadProvider>
  );
};
export default forOneUser(KesClipFlowContent);
