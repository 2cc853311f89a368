export { storage as secrets } from './storage';
