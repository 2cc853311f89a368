import { StyleSheet } from 'react-native';

import { TabList, type TabItem } from '@/ui/tab-list';

interface CentredTabsProps {
  tabs: readonly TabItem[];
  shown: string;
  onChoose: (value: string) => void;
}

/** The two tabs of the hearts page, and those of its history. */
export const CentredTabs = ({ tabs, shown, onChoose }: CentredTabsProps) => (
  <TabList
    tabList={tabs}
    tabType={shown}
    onTabClick={({ value }) => onChoose(value)}
    showLine={false}
    tabViewStyle={styles.bar}
    tabItemStyle={styles.tab}
  />
);

const styles = StyleSheet.create({
  bar: { alignItems: 'center' },
  tab: { marginHorizontal: 22 },
});
