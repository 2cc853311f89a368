/*
 * Shows the form's present contents as a finished character page inside a sheet. The form state is
 * turned into a record, given the few fields that the form itself does not supply, and handed to
 * the parts of the role page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { fillAvatar } from '@/core/default-avatar';
import { greetingOf } from '@/core/role-definition';
import { Greeting } from '@/features/discovery/role/greeting';
import { RoleHeader } from '@/features/discovery/role/role-header';
import { picturesOf } from '@/features/discovery/role/role-record';
import { CreatorSection, Introduction, PublicInfo } from '@/features/discovery/role/role-sections';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Sheet } from '@/ui/popups/sheet';

import { definitionOf, useForm } from './form-store';

/** The character's page as others will see it, made of that page's own parts. Only the folds take taps. */
export function PreviewPopup({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { theme } = useTheme();
  return (
    <Sheet visible={visible} onClose={onClose} height="85%" style={theme.background.background59}>
      <RolePreviewScreen />
    </Sheet>
  );
}

/**
 * Reads the store here and not in PreviewPopup, so that changes to the form redraw the contents
 * and do not start from the sheet.
 */
function RolePreviewScreen() {
  const user = useAppSelector((state) => state.user.user);
  const written = definitionOf(useForm((state) => state));
  // The spread comes first so that the fields after it win. An empty first_message stays empty and
  // skips greetingOf, which otherwise builds the greeting from the whole record.
  const role = {
    ...written,
    id: 'preview',
    creator_name: user?.user_name,
    first_message: written.first_message && greetingOf(written),
  };
  return (
    <ScrollView testID="preview" showsVerticalScrollIndicator={false}>
      <RoleHeader role={role} pictures={picturesOf(role).map((address) => fillAvatar(address))} />
      <View style={styles.sections}>
        {!!role.introduction && <Introduction role={role} />}
        <CreatorSection role={role} creator={user ?? undefined} />
        <Greeting role={role} />
        <PublicInfo role={role} />
      </View>
    </ScrollView>
  );
}

/**
 * The negative margin pulls the sections 20 points up over the lower edge of the header.
 */
const styles = StyleSheet.create({ sections: { marginTop: -20 } });
