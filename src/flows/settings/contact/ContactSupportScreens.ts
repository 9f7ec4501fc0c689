import { forSignedInUser } from '@/appComponents/login/SignedInOnly';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

const ContactSupportPage = wrapLazyNavigatorScreen(
  lazy(() => import('./ContactSupportPageContent')),
  { title: 'Contact Support' },
);
const IssueSelectorPage = wrapLazyNavigatorScreen(
  lazy(() => import('./IssueSelectorPageContent')),
  { title: 'Select your issues' },
);
const IssueOptionSelectorPage = wrapLazyNavigatorScreen(
  lazy(() => import('./IssueOptionSelectorPageContent')),
  { title: 'What can we help you with?' },
);
const OrderSelectorPage = wrapLazyNavigatorScreen(
  lazy(() => import('./OrderSelectorPageContent')),
  { title: 'Select your order' },
);
const ContactSupportSuccessPage = wrapLazyNavigatorScreen(
  lazy(() => import('./ContactSupportSuccessPageContent')),
  { title: 'Contact Support' },
);
const SellerContactSupportPage = wrapLazyNavigatorScreen(
  forSignedInUser(lazy(() => import('./SellerContactSupportPageContent'))),
  { title: 'Contact Support' },
);

/** The support forms of buyers and sellers, with the pages on which their options are selected. */
export const ContactSupportScreens = {
  _contactSupport: ContactSupportPage,
  _selectIssue: IssueSelectorPage,
  _selectIssueOption: IssueOptionSelectorPage,
  _selectOrder: OrderSelectorPage,
  _contactSupportSuccess: ContactSupportSuccessPage,
  _sellerContactSupport: SellerContactSupportPage,
};
