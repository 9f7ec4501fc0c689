import type { ComponentType } from 'react';
import type { AppSheetName } from '@/components/navigation/AppBottomSheetParams';

/** Each page knows its own parameters. */
export type LoadPage = () => Promise<{ default: ComponentType<never> }>;

/** Name to page. A page's code loads when it first opens; the parameters it is opened with are its properties. */
export const sheetPages: Record<AppSheetName, LoadPage> = {
  _badgeDetail: () => import('@/flows/badges/BadgeDetailPageContent'),
  _shareBadge: () => import('@/flows/badges/BadgeSharePageContent'),
  _shopSearchSettings: () => import('@/flows/shop/sort/ShopSearchSettingsPageContent'),
  _shareStoreFavoriteList: () => import('@/flows/community/chat/pickers/ShareStoreListingPageContent'),
  _shareOrderList: () => import('@/flows/community/chat/pickers/ShareOrderPageContent'),
  _shareCollectionList: () => import('@/flows/community/chat/pickers/ShareCollectionPageContent'),
  _notCustomerTip: () => import('@/flows/community/chat/sheets/RequireCustomerTipPageContent'),
  _sellerIsHostingShowTip: () => import('@/flows/community/chat/sheets/SellerIsHostingShowTipPageContent'),
  _reportChatMessage: () => import('@/flows/community/chat/sheets/ReportMessagePageContent'),
  _chatSettings: () => import('@/flows/community/chat/sheets/ChatSettingsPageContent'),
  _chatSheet: () => import('@/flows/community/chat/room/SingleChatRoom'),
};

/** These open over another page at once: a spinner would only flicker. */
export const sheetPagesWithoutSpinner: ReadonlySet<string> = new Set<AppSheetName>([
  '_badgeDetail',
  '_shareBadge',
]);
