import { OrderList } from '@/flows/orders/list/OrderList';
import { useSettingsNavigation } from '@/flows/settings/useSettingsNavigation';
import type { ContactSupportParamList } from './ContactSupportParamList';

const OrderSelectorPageContent = ({ type, onSelect }: ContactSupportParamList['_selectOrder']) => {
  const { goBack } = useSettingsNavigation();
  return (
    <OrderList
      mode={type}
      onPressItem={(order) => {
        onSelect(order);
        goBack();
      }}
    />
  );
};
export default OrderSelectorPageContent;
