/*
 * Shows a button whose press opens a menu at the spot that was touched; the menu's single row
 * opens a dialog, and only the dialog's quiet button calls `onBlock`. Two states carry this: the
 * menu's anchor point and whether the question is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { Icon320 } from '@/icons/icon-set-2';
import { useTheme } from '@/theme/theme-provider';
import { MoreButton } from '@/ui/more-button';
import { AnchoredMenu, pointOf, type Point } from '@/ui/popups/anchored';
import { Dialog } from '@/ui/popups/dialog';

/** The top bar's button that leads, through a menu and a question, to blocking somebody. */
export function BlockMenu({ onBlock }: { onBlock: () => unknown }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The point doubles as the open state: closing the menu sets it back to undefined.
  const [at, setAt] = useState<Point>();
  const [isAsking, setAsking] = useState(false);
  // The question goes away before the call starts, so it does not stay up while the service
  // answers.
  const onBlockConfirm = () => {
    setAsking(false);
    return onBlock();
  };
  return (
    <>
      <MoreButton onPress={(press) => setAt(pointOf(press))} style={styles.more} color={theme.colors.text} />
      <AnchoredMenu
        at={at}
        onClose={() => setAt(undefined)}
        items={[
          {
            label: localize('user.block.label'),
            icon: <Icon320 width={16} height={16} color={theme.colors.text} />,
            // Nothing is blocked yet at this step.
            onPress: () => setAsking(true),
          },
        ]}
      />
      <Dialog
        visible={isAsking}
        title={localize('user.block.title')}
        buttons={[
          { title: localize('user.block.button2'), kind: 'quiet', onPress: onBlockConfirm },
          { title: localize('user.block.button1'), onPress: () => setAsking(false) },
        ]}
      >
        {localize('user.block.content')}
      </Dialog>
    </>
  );
}

const styles = StyleSheet.create({ more: { width: 50 } });
