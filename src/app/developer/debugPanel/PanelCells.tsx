import { useState } from 'react';
import { useLogoutWithSafeNavigation } from '@/appComponents/session/useLogoutWithSafeNavigation';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import {
  useEnablePasswordSignInDebugFlag,
  useKeepsOnlyPrimaryOnboardingFlowsDebugFlag,
} from '@/services/debugFlags/namedDebugFlags';
import { useChinaUnionPaySettings } from '@/services/debugFlags/useChinaUnionPaySettings';
import { useDebugFlag } from '@/services/debugFlags/useDebugFlag';
import { config, isWeb, localBackendUrl } from '@/services/environment';
import { fakeCrash } from '@/services/errors/fakeCrash';
import { fakeNativeCrash } from '@/services/errors/fakeNativeCrash';
import { kLocalSharePlayFlag } from '@/services/shareplay/SharePlayBridge';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { isAndroidM } from '@/services/updates/isAndroidM';
import { reloadApp } from '@/services/updates/reloadApp';
import { ActionsCell } from './ActionsCell';
import { DeviceCells } from './DeviceCells';
import { InfoCell } from './InfoCell';
import { useAccountActions } from './useAccountActions';

const ApplePayCell = () => {
  const { supportsChinaUnionPay, onToggleSupportsChinaUnionPay } = useChinaUnionPaySettings();
  const name = supportsChinaUnionPay ? 'Disable China Union Pay' : 'Enable China Union Pay';
  return <ActionsCell title="Apple Pay" actions={{ [name]: onToggleSupportsChinaUnionPay }} />;
};

/** A changed URL applies to every link to the dashboard until the app restarts. */
const SellerDashboardCell = () => {
  const [url, setUrl] = useState(config.sellerDashboardUrl);
  const change = (changed: string) => {
    config.sellerDashboardUrl = changed;
    setUrl(changed);
  };
  return <InfoCell title="Seller Dashboard Url" info={url} editable onChange={change} />;
};

const UsersCell = () => {
  const logout = useLogoutWithSafeNavigation();
  const { resetToNewUser, unlinkPhoneNumber } = useAccountActions();
  const actions = {
    Logout: logout,
    'Reset to new user': resetToNewUser,
    'Unlink Phone Number': unlinkPhoneNumber,
  };
  const forgetPermission = () => AppStorage.removeData(Key.AndroidNotificationPermissionStatus);
  return (
    <ActionsCell
      title="Users"
      actions={
        isAndroidM() ? { ...actions, 'Reset Notification Permission Status': forgetPermission } : actions
      }
    />
  );
};

const OnboardingCell = () => {
  const [hasPassword, setPassword] = useEnablePasswordSignInDebugFlag();
  const [keepsOnlyPrimary, setKeepsOnlyPrimary] = useKeepsOnlyPrimaryOnboardingFlowsDebugFlag();
  return (
    <ActionsCell
      title="Onboarding"
      actions={{
        [hasPassword ? 'Disable Password Login' : 'Enable Password Login (Dev Only)']: () =>
          setPassword(!hasPassword),
        [keepsOnlyPrimary ? 'Restore all onboarding flows' : 'Keep only necessary flows']: () =>
          setKeepsOnlyPrimary(keepsOnlyPrimary ? null : true),
      }}
    />
  );
};

/** Windows with local SharePlay enabled can invite each other into their sessions. */
const SharePlayCell = () => {
  const [isOn, setIsOn] = useDebugFlag(kLocalSharePlayFlag, false);
  const toggle = () => setIsOn(!isOn).then(reloadApp);
  return (
    <ActionsCell
      title="SharePlay"
      actions={{ [isOn ? 'Disable Local SharePlay' : 'Enable Local SharePlay']: toggle }}
    />
  );
};

export const PanelCells = () => {
  const navigation = useRootNavigation();
  return (
    <>
      <ApplePayCell />
      <DeviceCells />
      <SellerDashboardCell />
      <ActionsCell title="Crash" actions={{ 'Crash JS': fakeCrash, 'Crash Native': fakeNativeCrash }} />
      <UsersCell />
      <OnboardingCell />
      {!!localBackendUrl && <SharePlayCell />}
      {!isWeb && <ActionsCell title="App" actions={{ 'Reload App': reloadApp }} />}
      <ActionsCell
        title="Logs"
        actions={{ 'View OTA Updates Logs': () => navigation.navigate('_otaUpdatesLogs') }}
      />
    </>
  );
};
