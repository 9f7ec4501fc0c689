import { EmbeddedWebView } from '@/components/platform/EmbeddedWebView';
import { kTermsOfServiceUrl } from '@/domain/constants';

const TermsOfServiceScreen = () => <EmbeddedWebView uri={kTermsOfServiceUrl} title="Terms of Service" />;
export default TermsOfServiceScreen;
