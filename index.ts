// First, so that it opens while the rest of the app loads.
import '#/platform/database';
import { registerRootComponent } from 'expo';
import App from '#/app/App';

registerRootComponent(App);
