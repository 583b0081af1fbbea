import { registerRootComponent } from 'expo';
import { App } from '@/shell/App';
// An iPhone that ended the app during a race brings its position watch back, and looks for its task right here.
import '@/platform/positionWatch';

registerRootComponent(App);
