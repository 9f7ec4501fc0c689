import { fireEvent, render, screen } from '@testing-library/react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShippingMode } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { ProductInfo } from './ProductInfo';

const fair = CurrentShow.Event.create({ id: 'fair', name: 'Fair' } as ShowEvent);
const kiln = CurrentShow.LiveShow.create({ id: 'kiln', title: 'Kiln' } as LiveStream);

test.each([
  ['three mugs', kiln, 15, '3 items'],
  ['three tickets, of which one is ordered', fair, 5, '1 items'],
])('the price per item is calculated from the subtotal for %s', (_, show, subtotal, count) => {
  const discounts = { couponDiscountProductAmount: 0, couponDiscountShippingFeeAmount: 0 };
  const fees = { ...discounts, subtotal, shippingFee: 0, salesTaxAmount: 1, total: subtotal + 1 };
  render(
    <CurrentShowProvider show={show}>
      <ProductInfo
        listing={{ id: 'it', name: 'It', price: 4 }}
        quantity={3}
        fees={fees}
        activeShippingMode={ShippingMode.Shipping}
      />
    </CurrentShowProvider>,
  );
  fireEvent.press(screen.getByLabelText('Show fees'));
  screen.getByText(count);
  screen.getByText('$5.00');
});
