import { useState } from 'react';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import type { OrderFees } from '@/flows/purchase/context/PurchaseContext';

/** Lies over the buttons that pay while nobody can have read the price yet. One that was only fetched again is known. */
export const NewPriceGuard = ({ fees }: { fees: OrderFees | undefined }) => {
  const [total, setTotal] = useState(fees?.total);
  if (fees && fees.total !== total) setTotal(fees.total);
  return <SecondPressGuard key={total} />;
};
