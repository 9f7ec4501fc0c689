import { useEffect, useState } from 'react';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { askPermission } from './askPermission';
import { CameraView, type CameraViewProps } from './CameraView';
import { NoCamera } from './NoCamera';

export const CameraViewAskPermissionFirst = (props: CameraViewProps) => {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => {
    let isOver = false;
    askPermission().then((granted) => {
      if (isOver) return;
      setIsAllowed(granted);
      if (!granted) void showAlert('Permission to use camera and microphone is required to use this app.');
    }, onErrorAlert);
    return () => {
      isOver = true;
    };
  }, []);
  if (isAllowed === undefined) return null;
  if (isAllowed) return <CameraView {...props} />;
  return <NoCamera type={props.type} reason="This app may not use the camera and the microphone." />;
};
