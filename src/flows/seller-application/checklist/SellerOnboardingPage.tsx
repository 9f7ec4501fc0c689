import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { usePreviewOwnProfile } from '@/appComponents/profileEditing/usePreviewOwnProfile';
import { useSellerOnboardingContext } from '@/appComponents/sellerOnboarding/SellerOnboardingContext';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { SellerOnboardingParams } from '@/components/navigation/routes';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { Panel } from '@/components/sheets/Panel';
import { SellerOnboardingStepType } from '@/domain/enums/sellerTools';
import type { SellerOnboardingStep } from '@/domain/sellerOnboarding/SellerOnboardingStep';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { AllSetPicture } from './AllSetPicture';
import { CheckListItem } from './CheckListItem';
import { Introduction } from './Introduction';
import { useCloseCheckList } from './useCloseCheckList';
import { useCompleteCheckList } from './useCompleteCheckList';

/** The checklist as it was when last enabled, so that the page doesn't change while it closes. */
const useShownCheckList = () => {
  const context = useSellerOnboardingContext();
  const [shown, setShown] = useState(context);
  if (context.enabled && context !== shown) setShown(context);
  return { steps: useBehaviorSubject(shown.steps$)[0], texts: shown.synthesizedCheckListConfig };
};

const SellerOnboardingPageContent = ({
  canGoBack = true,
  canSkip = false,
  onContinue,
}: SellerOnboardingParams) => {
  const { rpx } = useResponsiveContext();
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const onPreview = usePreviewOwnProfile();
  const { steps, texts } = useShownCheckList();
  const close = useCloseCheckList({ canGoBack, onContinue });
  const complete = useCompleteCheckList();
  const { loading, onPromise: finish } = useOnPromise(async () => {
    await complete();
    close(true);
  });
  usePageViewTracking((events) => events.sellerAlmostSetPageViewed());

  const done = steps.filter(({ valid }) => valid).length;
  const isAllSet = done === steps.length;
  const title = `${isAllSet ? 'You are all set!' : 'You are almost set!'}\n${done} out of ${steps.length}`;
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const open = ({ type, url, params }: SellerOnboardingStep) =>
    navigation.push(url, {
      ...params?.(),
      ...(type === SellerOnboardingStepType.StoreInfo && { onPreview }),
    });
  const button =
    !isAllSet && canSkip ? (
      <Button title={texts.skip_button_text ?? 'Do it later'} onPress={() => close(false)} />
    ) : (
      <Button
        title={texts.continue_button_text ?? 'Done'}
        disabled={!isAllSet}
        loading={loading}
        onPress={finish}
      />
    );
  return (
    <Panel bar={button}>
      <View style={{ gap: rpx(12) }}>
        {isAllSet ? <AllSetPicture /> : <Introduction />}
        {steps.map((step) => (
          <CheckListItem key={step.type} step={step} onPress={() => open(step)} />
        ))}
      </View>
    </Panel>
  );
};

export const SellerOnboardingPage = wrapNavigatorScreen(
  SellerOnboardingPageContent,
  ({ route: { params } }) =>
    params?.canGoBack === false
      ? { title: '', headerLeft: () => null, gestureEnabled: false }
      : { title: '' },
);
