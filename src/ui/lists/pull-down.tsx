import type { ReactNode } from 'react';
import { RefreshControl, type ScrollViewProps } from 'react-native';

interface PullDownProps {
  refreshing: boolean;
  onPull: () => unknown;
  /** Draws the list with what the gesture needs of it. */
  children: (list: Pick<ScrollViewProps, 'refreshControl'>) => ReactNode;
}

/**
 * The system's pull-down gesture without its mark, which is moved out of sight: the list opens an animation of
 * its own at the top instead.
 */
export const PullDown = ({ refreshing, onPull, children }: PullDownProps) =>
  children({
    refreshControl: (
      <RefreshControl
        refreshing={refreshing}
        onRefresh={() => void onPull()}
        tintColor="transparent"
        colors={['transparent']}
        progressBackgroundColor="transparent"
        progressViewOffset={-1000}
      />
    ),
  });
