import { useEffect } from 'react';
import { TouchableOpacity } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ExitFullScreenIcon } from '@/components/playback/fullScreenIcons';
import { showInfo } from '@/domain/show/showInfo';
import { useGoBackFromShow } from '@/flows/showcase/context/useGoBackFromShow';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { resumeToShow } from './resumeToShow';

/** Leaves the show; its video may play on in picture-in-picture. */
export const ExitFullScreenButton = () => {
  const { rpx } = useResponsiveContext();
  const { pipCanvasRef } = useShowCaseContext();
  const show = useCurrentShow();
  const goBack = useGoBackFromShow(show);
  useEffect(() => {
    resumeToShow.urlCode = null;
  }, []);
  const exit = () => {
    if (featureFlags.enablePiPMode) {
      pipCanvasRef.current?.startPictureInPicture();
      resumeToShow.urlCode = showInfo(show).urlCode;
    }
    goBack();
  };
  return (
    <TouchableOpacity accessibilityRole="button" aria-label="Leave the show" onPress={exit}>
      <ExitFullScreenIcon size={rpx(50)} />
    </TouchableOpacity>
  );
};
