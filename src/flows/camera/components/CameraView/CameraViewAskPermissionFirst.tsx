import { useEffect, useState } from 'react';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { askPermission } from './askPermission';
import { CameraView, type CameraViewProps } from './CameraView';

export const CameraViewAskPermissionFirst = (props: CameraViewProps) => {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    let isOver = false;
    askPermission().then((granted) => {
      if (isOver) return;
      if (granted) setIsAllowed(true);
      else void showAlert('Permission to use camera and microphone is required to use this app.');
    }, onErrorAlert);
    return () => {
      isOver = true;
    };
  }, []);
  return isAllowed ? <CameraView {...props} /> : null;
};
