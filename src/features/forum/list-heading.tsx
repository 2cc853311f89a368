/*
 * Sets a Label with the side and vertical padding that a heading needs above cards.
 */
import { StyleSheet } from 'react-native';

import { Label } from '@/ui/form/label';

/** Above a run of cards. */
export const ListHeading = ({ label }: { label: string }) => <Label label={label} wrapStyle={styles.label} />;

const styles = StyleSheet.create({ label: { paddingHorizontal: 18, paddingTop: 8, paddingBottom: 12 } });
