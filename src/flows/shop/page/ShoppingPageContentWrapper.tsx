import { ShoppingContextProvider } from '@/flows/shop/ShoppingContext';
import { ShoppingPageContent } from './ShoppingPageContent';

const ShoppingPageContentWrapper = ({ categoryUrlCode }: { categoryUrlCode?: string }) => (
  <ShoppingContextProvider categoryUrlCode={categoryUrlCode}>
    <ShoppingPageContent />
  </ShoppingContextProvider>
);
export default ShoppingPageContentWrapper;
