import '@/services/storage/storageForVisit';
import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
import { prepareBrowser } from '@/app/prepareBrowser';
import { trackBackgroundPushes } from '@/appComponents/notifications/push/trackBackgroundPushes';
import { setupAnalytics } from '@/services/analytics/setupAnalytics';
import { setupCrashTracking } from '@/services/errors/setupCrashTracking';

setupAnalytics();
setupCrashTracking();
trackBackgroundPushes();
registerRootComponent(App);
prepareBrowser();
