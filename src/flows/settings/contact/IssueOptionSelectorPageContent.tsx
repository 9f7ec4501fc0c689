import { ChoiceList } from './ChoiceList';
import type { ContactSupportParamList } from './ContactSupportParamList';

const IssueOptionSelectorPageContent = ({
  issueOptions = [],
  ...params
}: ContactSupportParamList['_selectIssueOption']) => (
  <ChoiceList {...params} choices={issueOptions} titleOf={({ name }) => name} />
);
export default IssueOptionSelectorPageContent;
