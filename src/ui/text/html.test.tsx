/*
 * Draws Html inside the real ThemeProvider and checks the shown text and the style of single runs.
 * Two of the tests send their text through transformHtml first, so they cover the whole way from
 * typed characters to drawn text.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { transformHtml } from '@/core/text/display-html';
import { storage } from '@/platform/storage';
import { ThemeProvider } from '@/theme/theme-provider';

import { Html } from './html';

jest.mock('@/platform/storage');

/**
 * Finds a run by its exact text and merges its style into one object.
 */
const look = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test('what a character writes: speech, actions, and nothing that runs', () => {
  const said = '‘Hi’, *waves* <b>x</b> I <3 you, x > y <img onerror=alert(1)';
  render(<Html source={{ html: transformHtml(said) }} />, { wrapper: ThemeProvider });
  expect(screen.getByText('“Hi”, waves x I <3 you, x > y <img onerror=alert(1)')).toBeVisible();
  expect(look('“Hi”')).toMatchObject({ fontFamily: 'OpenSans-Semibold', color: '#0464bd' });
  expect(look('waves')).toMatchObject({ fontFamily: 'OpenSans-Italic' });
});

test('a text made for the light theme follows the dark one where the caller says so', () => {
  // Stored before the first render, so that the provider starts out dark.
  storage.set('app_theme', 'dark');
  const source = { html: transformHtml('"Hi" <span>') };
  // One source is drawn twice: first the white of the dark theme wins, then the colour that the
  // transformed text brings along.
  const { rerender } = render(<Html source={source} colors="theme" />, { wrapper: ThemeProvider });
  expect(look('"Hi"').color).toBe('#ffffff');
  rerender(<Html source={source} />);
  expect(look('"Hi"').color).toBe('#0464bd');
});

test('no text draws nothing', () => {
  render(<Html />, { wrapper: ThemeProvider });
  expect(screen.toJSON()).toHaveTextContent('');
});
