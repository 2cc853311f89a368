/*
 * Resolves the bundled app icon to a URI for sample pictures.
 */
import { Asset } from 'expo-asset';

export const portrait = Asset.fromModule(require('@assets/app/icon.png')).uri;
