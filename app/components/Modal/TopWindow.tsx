export { WrapperModal as TopWindow } from './WrapperModal';
