/** The browser's own bars and the ground behind the page follow the theme. */
export function colourSystemBars(colour: string, dark: boolean) {
  document.body.style.backgroundColor = colour;
  document.documentElement.style.colorScheme = dark ? 'dark' : 'light';
}
