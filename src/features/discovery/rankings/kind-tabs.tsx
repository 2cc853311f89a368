import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useTheme } from '@/theme/theme-provider';

import { TabButtons, type TabsProps } from './tab-buttons';

const HEIGHT = 43;

/** Wider than any screen, with the slope between the two tabs in the middle. */
const WIDTH = 1500;
const RAISED = {
  first: 'M0 0H726C750 0 748 43 774 43H0Z',
  second: 'M1500 0H774C750 0 752 43 726 43H1500Z',
};

/** Two tabs like those of a card file: the chosen one is of a piece with the sheet below. */
export function Tab2<Value extends string>(tabs: TabsProps<Value>) {
  const { theme } = useTheme();
  return (
    <View accessibilityRole="tablist" style={[styles.row, { backgroundColor: theme.colors.soft }]}>
      <View style={StyleSheet.absoluteFill}>
        <Svg
          width="100%"
          height={HEIGHT}
          viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
          preserveAspectRatio="xMidYMid slice"
        >
          <Path
            d={tabs.items[0]?.value === tabs.activeValue ? RAISED.first : RAISED.second}
            fill={theme.colors.card}
          />
        </Svg>
      </View>
      <TabButtons {...tabs} size={styles.tab} fontSize={14} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: HEIGHT,
    marginTop: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    flexDirection: 'row',
  },
  tab: { flex: 1 },
});
