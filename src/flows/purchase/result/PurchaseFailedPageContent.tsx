import { PurchaseResult } from './PurchaseResult';

const PurchaseFailedPageContent = ({ error }: { error: unknown }) => (
  <PurchaseResult error={error ?? null} backButton />
);
export default PurchaseFailedPageContent;
