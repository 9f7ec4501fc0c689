import { useOnPromise } from '@/components/actions/useOnPromise';
import { openWebPage } from '@/components/platform/openWebPage';
import type { Order } from '@/domain/order/Order';
import { ActionButton } from '@/flows/orders/ActionButton';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { sleep } from '@/services/async/sleep';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { shareDownloads } from '@/services/sharing/shareDownloads';

const printLabel = async ({ orderNumber, shipment, packingSlip }: Order) => {
  const label = { url: shipment?.labelUrl ?? '', name: `${orderNumber}_shipment.pdf` };
  const slip = { url: packingSlip?.slipUrl ?? '', name: `${orderNumber}_packing_slip.pdf` };
  try {
    await shareDownloads([label, slip], 'application/pdf');
    AnalyticEvents.default.sellerSoldOrderDetailPrintLabelSendDocumentsActionSheetViewed();
  } catch (failure) {
    onErrorIgnore(failure);
    await openWebPage(slip.url);
    await sleep(1000);
    await openWebPage(label.url);
  }
};

/** Hands label and packing slip to the share sheet; when that fails, the browser shows them. */
export const PrintLabel = ({ order }: { order: Order }) => {
  const { loading, onPromise } = useOnPromise(() => printLabel(order));
  return <ActionButton title="Print Label" loading={loading} onPress={onPromise} />;
};
