import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
import { prepareBrowser } from '@/app/prepareBrowser';
import { setupCrashTracking } from '@/services/errors/setupCrashTracking';

setupCrashTracking();
registerRootComponent(App);
prepareBrowser();
