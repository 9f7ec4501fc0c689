import { SettingsFlowContextProvider } from '@/appComponents/settings/SettingsFlowContext';
import type { WideFlowParams } from '@/components/navigation/routes';
import { SettingsFlowContent } from './SettingsFlowContent';

const SettingsFlow = (params: WideFlowParams) => (
  <SettingsFlowContextProvider>
    <SettingsFlowContent {...params} />
  </SettingsFlowContextProvider>
);
export default SettingsFlow;
