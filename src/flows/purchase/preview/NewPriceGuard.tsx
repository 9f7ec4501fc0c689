import { useState } from 'react';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import type { OrderFees } from '@/flows/purchase/context/PurchaseContext';

/** Blocks the pay buttons for a moment after each change of the total, which the buyer can't have read yet. */
export const NewPriceGuard = ({ fees }: { fees: OrderFees | undefined }) => {
  const [total, setTotal] = useState(fees?.total);
  if (fees && fees.total !== total) setTotal(fees.total);
  return <SecondPressGuard key={total} />;
};
