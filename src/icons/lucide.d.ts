/** The package types only its main file, which would bring every picture into the app. */
declare module 'lucide/dist/esm/icons/*.mjs' {
  const elements: readonly (readonly [tag: string, attributes: Readonly<Record<string, string>>])[];
  export default elements;
}
