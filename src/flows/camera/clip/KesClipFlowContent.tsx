import { useRoute } from '@react-navigation/native';
import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { BackButton } from '@/components/buttons/BackButton';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import type { ClipParamList } from './ClipParamList';
import { ClipScreens } from './ClipScreens';
import { ClipUploadProvider } from './upload/ClipUploadProvider';

const Stack = createStackNavigator<ClipParamList>();

const Pages = () => (
  <Stack.Navigator
    screenOptions={screenOptionsForLightMode({
      headerMode: 'screen',
      headerShadowVisible: false,
      headerLeft: () => (
        <BackButton>
          <HeaderBackIcon />
        </BackButton>
      ),
      // Browsers would let a long page grow, and its buttons with it out of view.
      cardStyle: { backgroundColor: 'white', maxHeight: '100%' },
      cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
    })}
  >
    {spreadScreens(Stack.Screen, ClipScreens)}
  </Stack.Navigator>
);

interface FlowParams {
  screen?: string;
  params?: object;
}

/** An address can name a screen, but it carries only texts: neither a clip nor a file. */
const canBegin = (isEdit: boolean, { screen, params }: FlowParams) => {
  const has = (name: string) => typeof params === 'object' && params !== null && name in params;
  if (screen === '_clipInfo') return has(isEdit ? 'video' : 'videoUri');
  return !isEdit && (screen === undefined || screen === '_selectVideoForClip');
};

/** Posts a clip or edits one: a whole page on phones, a card on wide layouts. */
const KesClipFlowContent = (params: FlowParams) => {
  const navigation = useAppModalNavigation();
  const isMobile = useIsMobileLayout();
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
    <UserInterfaceIdiomProvider name="clip" userInterfaceStyle="light">
      <ClipUploadProvider>
        {isMobile ? (
          <Pages />
        ) : (
          <ModalWrapper>
            <Pages />
          </ModalWrapper>
        )}
      </ClipUploadProvider>
    </UserInterfaceIdiomProvider>
  );
};
export default KesClipFlowContent;
