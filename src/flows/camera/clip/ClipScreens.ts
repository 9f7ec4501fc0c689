import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { KesClipInfo } from './KesClipInfo';
import { PreviewClip } from './PreviewClip';
import { SelectProductForClip } from './products/SelectProductForClip';
import { SelectVideoForClip } from './SelectVideoForClip';
import { UploadOrUpdateClip } from './upload/UploadOrUpdateClip';

/** The first entry is the initial screen, unless the flow is opened with another one. */
export const ClipScreens = {
  _selectVideoForClip: wrapNavigatorScreen(SelectVideoForClip, { title: 'Create Clip' }),
  _clipInfo: wrapNavigatorScreen(KesClipInfo, ({ route: { params } }) => ({
    title: params?.video ? 'Edit Clip' : 'Create Clip',
  })),
  _selectProduct: wrapNavigatorScreen(SelectProductForClip, { title: 'Select product for clip' }),
  _previewClip: wrapNavigatorScreen(PreviewClip, { title: 'Preview Clip' }),
  _uploadOrUpdateClip: wrapNavigatorScreen(UploadOrUpdateClip, { headerShown: false, gestureEnabled: false }),
};
