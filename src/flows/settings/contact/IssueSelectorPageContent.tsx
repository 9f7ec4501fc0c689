import { PredefinedGeneralCustomerIssues } from '@/domain/support/PredefinedGeneralCustomerIssues';
import { ChoiceList } from './ChoiceList';
import type { ContactSupportParamList } from './ContactSupportParamList';

const IssueSelectorPageContent = (params: ContactSupportParamList['_selectIssue']) => (
  <ChoiceList {...params} choices={PredefinedGeneralCustomerIssues} titleOf={({ title }) => title} />
);
export default IssueSelectorPageContent;
