// Both have an effect as they load, and everything else loads on its first use. The phone would take its splash picture
// away with the first empty view; and an iPhone that ended the app during a race brings its position watch back, and looks
// for its task right here.
import '@/platform/splash';
import '@/platform/positionWatch';
import { registerRootComponent } from 'expo';
import { App } from '@/shell/App';

registerRootComponent(App);
