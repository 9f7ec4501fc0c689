import '@/services/storage/storageForVisit';
import '@/app/launch/goOnAfterBack';
import '@/app/launch/loadPicturesAfterBack';
import '@/app/launch/startRequests';

// A slow phone takes half a second to evaluate the rest of the app, and the first responses arrive meanwhile.
setTimeout(() => import(/* webpackMode: "eager" */ './index'));
