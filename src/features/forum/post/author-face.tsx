import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { ForumAuthor } from '@/core/api/forum-records';
import { useTheme } from '@/theme/theme-provider';
import { Face } from '@/ui/pictures/face';
import { Font } from '@/ui/text/font';

interface AuthorFaceProps {
  author: ForumAuthor;
  size: number;
  /** The alias and its colour are still on their way. */
  isLoading?: boolean;
}

/** The author's picture, or a letter on a coloured disc for an anonymous one. */
export function AuthorFace({ author, size, isLoading }: AuthorFaceProps) {
  const { theme } = useTheme();
  if (!author.is_anonymous) return <Face address={author.avatar_full} size={size} />;
  const [letter = 'U'] = author.name || '';
  const disc = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: author.avatar_color || undefined,
  };
  return (
    <View style={[styles.disc, disc]}>
      {isLoading ? (
        <ActivityIndicator size="small" color={theme.colors.brand} />
      ) : (
        <Font style={[theme.font.font16, theme.fontWeight.semibold, theme.fontColor.color8]}>{letter}</Font>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
