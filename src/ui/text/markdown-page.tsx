import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/theme/theme-provider';

import { Navigation } from '../navigation-bar';
import { Markdown } from './markdown';

interface MarkdownPageProps {
  title?: string;
  text: string;
  /** Sets the top bar off from the page, whose colour it has otherwise. */
  shadow?: boolean;
  /** Stands above the text and scrolls with it. */
  header?: ReactNode;
}

/** A screen for reading: the top bar over a scrolling Markdown text. */
export function MarkdownPage({ title, text, shadow, header }: MarkdownPageProps) {
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <Navigation
        title={title}
        shadow={shadow}
        bottomLine={false}
        navigationStyle={!shadow && theme.background.background37}
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 32 }]}>
        {header}
        <Markdown text={text} />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingTop: 8 } });
