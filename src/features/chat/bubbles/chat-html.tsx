import { lineHeightOf } from '@/core/chat-text-size';
import { removeHTMLTags } from '@/core/text/display-html';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { RichText } from '@/ui/text/rich-text';

/** The first letter is a Hebrew or Arabic one. Android would set such a text flush left, like the app around it. */
const RIGHT_TO_LEFT = /^[^a-z\u00c0-\u1fff\u3040-\ud7af]*[\u0590-\u08ff]/i;

/** What somebody said, at the size that the user has chosen: speech stands out, actions are quiet. */
export function ChatHtml({ source, color }: { source: { html?: string }; color?: string }) {
  const { theme, isDarkTheme } = useTheme();
  const textSize = useAppSelector(({ chat }) => chat.textSize);
  const size = { fontSize: textSize, lineHeight: lineHeightOf(textSize) };
  const textAlign = RIGHT_TO_LEFT.test(removeHTMLTags(source.html ?? '')) ? 'right' : 'auto';
  return (
    <RichText
      html={source.html}
      colors="theme"
      styles={{
        div: { ...size, ...theme.fontWeight.regular, color: color ?? theme.colors.text, textAlign },
        span: { ...size, ...theme.fontWeight.italic, color: theme.colors.muted },
        strong: { ...size, ...theme.fontWeight.semibold, color: isDarkTheme ? '#ffffff' : '#0464BD' },
      }}
    />
  );
}
