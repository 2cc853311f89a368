import { Text, type TextProps } from 'react-native';

import { openUrl } from '@/platform/open-url';
import { useTheme } from '@/theme/theme-provider';

import { Font } from './font';
import { readRuns, type RichTextStyles } from './rich-text-runs';

export interface RichTextProps extends Omit<TextProps, 'style' | 'children'> {
  html: string | null | undefined;
  /** The look of each element; `div` is the whole text. */
  styles: RichTextStyles;
  /** Whose colours win where the text brings its own: those of `styles` ("theme") or the text's. */
  colors?: 'theme' | 'text';
}

/** The one place where text from outside becomes something drawn. */
export function RichText({ html, styles, colors = 'text', ...rest }: RichTextProps) {
  const { theme } = useTheme();
  const { regular, semibold, italic } = theme.fontWeight;
  const link = { ...theme.fontColor.color1, textDecorationLine: 'underline' } as const;
  const { div: whole, ...elements } = styles;
  const looks = { b: semibold, strong: semibold, i: italic, a: link, ...elements };
  const runs = readRuns(html ?? '', looks, { regular, semibold, italic }, colors === 'text');

  return (
    <Font {...rest} style={whole}>
      {runs.map(({ text, style, href }, index) => (
        <Text
          key={index}
          style={style}
          allowFontScaling={false}
          {...(href && { accessibilityRole: 'link', onPress: () => void openUrl(href) })}
        >
          {text}
        </Text>
      ))}
    </Font>
  );
}
