import { ProgressLine } from '@/components/steps/ProgressLine';
import type { SellerApplicationStep } from '@/flows/seller-application/form/sellerApplicationFields';

const progressAt: Record<SellerApplicationStep, number> = {
  getStarted: 0,
  accountInfo: 0.2,
  codeVerify: 0.4,
  personalInfo: 0.6,
  storeInfo: 0.8,
  finished: 1,
};

export const SellerApplicationProgressBar = ({ step }: { step: SellerApplicationStep }) => (
  <ProgressLine progress={progressAt[step]} />
);
