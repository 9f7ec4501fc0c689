import { EmbeddedWebView } from '@/components/platform/EmbeddedWebView';
import { kPrivacyPolicyUrl } from '@/domain/constants';

const PrivacyPolicyScreen = () => <EmbeddedWebView uri={kPrivacyPolicyUrl} title="Privacy Policy" />;
export default PrivacyPolicyScreen;
