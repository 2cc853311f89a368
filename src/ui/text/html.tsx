import { useTheme } from '@/theme/theme-provider';

import { RichText, type RichTextProps } from './rich-text';

interface HtmlProps extends Pick<RichTextProps, 'colors' | 'numberOfLines'> {
  source?: { html?: string | null };
  /** Colour of the text outside of speech and actions. */
  color?: string;
  marginTop?: number;
  marginBottom?: number;
  noLineHeight?: boolean;
  /** Any text sets the whole block in the bold face. */
  styleString?: string;
}

/**
 * A short rich text at the usual size, with the look of role play: speech (`strong`) stands out, actions (`span`)
 * are quiet and slanted. Screens with a look of their own use `RichText`.
 */
export function Html({
  source,
  color,
  marginTop = 0,
  marginBottom = 0,
  noLineHeight,
  styleString,
  ...rest
}: HtmlProps) {
  const { theme, isDarkTheme } = useTheme();
  const { fontWeight, font, fontColor } = theme;
  const line = { ...font.font14, lineHeight: 21 };
  return (
    <RichText
      {...rest}
      html={source?.html}
      styles={{
        div: {
          ...(styleString ? fontWeight.semibold : fontWeight.regular),
          ...(noLineHeight ? font.font14 : line),
          color: color ?? fontColor.color5.color,
          marginTop,
          marginBottom,
        },
        span: { ...line, ...fontWeight.italic, ...fontColor.color10 },
        strong: { ...line, ...fontWeight.semibold, color: isDarkTheme ? '#ffffff' : '#0464BD' },
      }}
    />
  );
}
