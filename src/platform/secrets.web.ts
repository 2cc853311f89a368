/** No key store in a browser; that build is for development and tests only. */
export { storage as secrets } from './storage';
