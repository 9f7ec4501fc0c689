import type { ComponentType } from 'react';
import type { AppSheetName } from '@/components/navigation/AppBottomSheetParams';

/** `never`, because each page has different props. */
export type LoadPage = () => Promise<{ default: ComponentType<never> }>;

/** The sheet's pages by name. A page's code loads when it first opens; its props are the route's parameters. */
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

/** Nothing is shown while the code of these pages loads: a spinner would only flicker. */
export const sheetPagesWithoutSpinner: ReadonlySet<string> = new Set<AppSheetName>([
  '_badgeDetail',
  '_shareBadge',
]);
