/*
 * Starts the application, setting up its exception handler before the root component is
 * registered.
 */
import './app/platform/textFace';
import './app/platform/browserPage';
import { ExceptionHandler } from './app/services/exceptionHandler';
import { registerRootComponent } from 'expo';
import { App } from './app/App';

new ExceptionHandler().init();
registerRootComponent(App);
