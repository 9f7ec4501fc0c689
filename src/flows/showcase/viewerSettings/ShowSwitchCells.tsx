import type { ReactNode } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import SwitchBtn from '@/components/forms/SwitchBtn';
import { showInfo } from '@/domain/show/showInfo';
import {
  useTurnOffComments,
  useTurnOffLikingBolt,
  useTurnOffPurchaseAnime,
} from '@/flows/showcase/switches/showSwitches';
import { ShowSettingsTableCell } from './ShowSettingsTableCell';
import { BoltIcon, HideCommentsIcon, PurchaseIcon } from './settingIcons';

const switchCell = (text: string, icon: ReactNode, useShowSwitch: typeof useTurnOffComments) => () => {
  const [isOn, set] = useShowSwitch(showInfo(useCurrentShow()).identifier);
  return (
    <ShowSettingsTableCell
      icon={icon}
      text={text}
      rightSide={<SwitchBtn value={isOn} toggleSwitch={set} aria-label={text} />}
    />
  );
};

export const PurchaseAnimationsSettingCell = switchCell(
  'My Purchase Animations only',
  <PurchaseIcon />,
  useTurnOffPurchaseAnime,
);
export const LikingBoltSettingCell = switchCell('My likes only', <BoltIcon />, useTurnOffLikingBolt);
export const ShowControlsCommentsSettingCell = switchCell(
  'Hide Comments',
  <HideCommentsIcon />,
  useTurnOffComments,
);
