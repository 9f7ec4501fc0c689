import { wrapNavigatorTab } from '@/components/navigation/wrapNavigatorTab';
import { MyCollectionList } from '@/flows/ownPage/collections/MyCollectionList';
import { ownTabOptions } from '@/flows/ownPage/frame/ownTabOptions';

export const MyCollectionsTab = wrapNavigatorTab(MyCollectionList, ownTabOptions('Collections'));
