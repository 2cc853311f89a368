import { Asset } from 'expo-asset';

const face = (family: string, weight: number, file: number) =>
  `@font-face{font-family:${family};font-weight:${weight};src:url("${Asset.fromModule(file).uri}")}`;

/** Each face is declared with its true weight, or the browser would thicken the bold one once more. */
export function loadFonts() {
  document.head.appendChild(document.createElement('style')).textContent = [
    face('OpenSans-Regular', 400, require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf')),
    face(
      'OpenSans-Italic',
      400,
      require('@expo-google-fonts/open-sans/400Regular_Italic/OpenSans_400Regular_Italic.ttf'),
    ),
    face(
      'OpenSans-Semibold',
      600,
      require('@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf'),
    ),
  ].join('');
  // A face that came only at its first use would make that text jump.
  document.fonts.forEach((font) => void font.load().catch(() => {}));
}
