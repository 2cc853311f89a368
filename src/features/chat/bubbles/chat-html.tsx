import { lineHeightOf } from '@/core/chat-text-size';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { RichText } from '@/ui/rich-text';

/** What somebody said, at the size that the user has chosen: speech stands out, actions are quiet. */
export function ChatHtml({ source, color }: { source: { html?: string }; color?: string }) {
  const { theme, isDarkTheme } = useTheme();
  const textSize = useAppSelector(({ chat }) => chat.textSize);
  const size = { fontSize: textSize, lineHeight: lineHeightOf(textSize) };
  return (
    <RichText
      html={source.html}
      colors="theme"
      styles={{
        div: { ...size, ...theme.fontWeight.regular, color: color ?? theme.colors.text },
        span: { ...size, ...theme.fontWeight.italic, color: theme.colors.muted },
        strong: { ...size, ...theme.fontWeight.semibold, color: isDarkTheme ? '#ffffff' : '#0464BD' },
      }}
    />
  );
}
