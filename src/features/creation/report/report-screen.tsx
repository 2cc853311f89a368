/*
 * Loads the weekly report of a creator, shows it as three cards and lets the user switch to
 * another week. `useLoad` holds one object with the list of weeks, the date asked for and the
 * report: the first load fills all of it, a later pick replaces only date and report. `Poster`
 * owns the loading and the picker; the components below it draw the report they are given, and
 * `Overview` adds the choice of one metric.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import type { ReportWeek, WeeklyReport } from '@/core/api/creator-statistics';
import { getOverviewRangeApi, getWeekReportApi } from '@/core/api/user';
import { CREATORDAY_CLICK, CREATORRADAR_CLICK } from '@/core/event-names';
import { sayRefused } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { Icon390 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { AppMark } from '@/ui/app-mark';
import { IconButton } from '@/ui/button';
import { SquarePicker } from '@/ui/form/square-picker';
import { LoadFailed } from '@/ui/lists/load-failed';
import { useLoad } from '@/ui/lists/use-load';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { CompChange } from '../center/comp-change';
import { CLEAR_BAR, Glow } from '../center/glow';
import { Podium, Trending } from './characters';
import { metricsOf } from './metrics';
import { MapComponent } from './radar-chart';
import { ReportCard } from './report-card';

/** An empty `date` stands for the latest week. */
async function getWeekReport(date: string) {
  // Only code 0 counts as success, and a success without data becomes an empty report that can
  // still be drawn. Any other code calls `sayRefused` and gives undefined, which both callers have
  // to handle. The returned `date` is the argument itself, not something read from the response.
  const { code, data } = await getWeekReportApi({ date });
  if (code === 0) return { date, report: data ?? {} };
  sayRefused();
  return undefined;
}

async function getFirstReport() {
  // A response without data leaves an empty list, so the report can still show, with no week to
  // pick. The second request starts only after this one has finished, and does not start if this
  // one rejects.
  const weeks: ReportWeek[] = (await getOverviewRangeApi({})).data?.items ?? [];
  const latest = await getWeekReport('');
  // A refused report makes the whole result undefined, even if the weeks did arrive.
  return latest && { weeks, ...latest };
}

export function Poster() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { data, phase, reload, change } = useLoad({ load: getFirstReport });
  const [isChanging, run] = useBusy();
  const [isPicking, setPicking] = useState(false);
  // The first load and a change of week both disable the calendar button and show the loading
  // sign. Only a change also hides the content, and it does so by opacity: `Report` stays mounted,
  // so the metric chosen in `Overview` is still chosen when the new week appears.
  const isLoading = phase === 'loading' || isChanging;

  const openPicker = () => {
    void triggerEvent(CREATORDAY_CLICK);
    setPicking(true);
  };
  // The chosen week changes together with its report, so the picker never names one that is not shown.
  const onPickerConfirm = (date: string) => {
    setPicking(false);
    // The picker closes in either case; an empty value just starts no request.
    if (!date) return;
    run(async () => {
      // A refused week gives undefined, and spreading that adds nothing, so the earlier date and
      // report stay together on the screen. On success both are overwritten in one update, while
      // `weeks` is kept from the first load.
      const loaded = await getWeekReport(date);
      change((shown) => ({ ...shown, ...loaded }));
    });
  };

  return (
    <>
      <Glow />
      <Navigation
        {...CLEAR_BAR}
        center={<View />}
        right={
          <IconButton
            label={localize('common.spoken.chooseWeek')}
            disabled={isLoading}
            onPress={openPicker}
            style={styles.calendar}
          >
            <Icon390 width={24} height={24} color={theme.colors.brand} />
          </IconButton>
        }
      />
      <View style={styles.fill}>
        <View style={[styles.fill, isChanging && styles.hidden]}>
          {data && <Report report={data.report} />}
          {phase === 'failed' && <LoadFailed onRetry={reload} />}
        </View>
        <Loading visible={isLoading} bgConfig={CLEAR_BAR.navigationStyle} />
      </View>
      <SquarePicker
        visible={isPicking}
        items={data?.weeks.map((week) => ({ label: week.week_range_str, value: week.week_start })) ?? []}
        selectedValue={[data?.date ?? '']}
        onConfirm={onPickerConfirm}
        onCancel={() => setPicking(false)}
      />
    </>
  );
}

function Report({ report }: { report: WeeklyReport }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // The inset is added to the column's own 24: with an inset of 34 the padding is 58, so the mark
  // at the end can be scrolled clear of the screen's lower edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.column, { paddingBottom: bottom + 24 }]}
    >
      <View style={styles.title}>
        {!!report.week_range_short_str && (
          <View style={[styles.chip, theme.background.background4]}>
            <Font style={[theme.fontWeight.semibold, theme.fontColor.color8]}>
              {report.week_range_short_str}
            </Font>
          </View>
        )}
        <Font accessibilityRole="header" style={[theme.font.font24, theme.fontWeight.semibold]}>
          {localize('creatorPoster.weeklyReport')}
        </Font>
      </View>
      <ReportCard name="overview" title={localize('creatorPoster.overview')}>
        <Overview report={report} />
      </ReportCard>
      <ReportCard name="top3" title={localize('creatorPoster.top3Characters', { rankNum: 3 })}>
        <Podium report={report} />
      </ReportCard>
      <ReportCard name="trending" title={localize('creatorPoster.trendingCharacters')}>
        <Trending report={report} />
      </ReportCard>
      <View style={styles.footer}>
        <AppMark size={22} />
      </View>
    </ScrollView>
  );
}

function Overview({ report }: { report: WeeklyReport }) {
  const { theme } = useTheme();
  const { brand, brandSoft, faint } = theme.colors;
  const localize = useLocalize();
  // A position in `metrics`, not a key. It outlives the report it was chosen in, so after a change
  // of week the same position is selected in the new metrics.
  const [selected, setSelected] = useState(0);
  const metrics = metricsOf(report);
  // The `!` relies on `metricsOf` giving an entry at this position for every report, an empty one
  // included. A list whose length varied with the data would break the lines that read `metric`
  // below.
  const metric = metrics[selected]!;
  const onTabClick = (index: number) => {
    // The key is read through `index`, because `selected` still holds the previous choice until
    // the next render.
    void triggerEvent(CREATORRADAR_CLICK, { radarname: metrics[index]!.key });
    setSelected(index);
  };
  return (
    <>
      <View style={styles.legend}>
        <Legend
          text={localize('creatorPoster.yourData')}
          dot={{ backgroundColor: brand, borderColor: brand }}
        />
        <Legend
          text={localize('creatorPoster.average')}
          dot={{ backgroundColor: brandSoft, borderColor: faint }}
        />
      </View>
      <MapComponent metrics={metrics} selected={selected} onTabClick={onTabClick} />
      <View testID="metric-detail" style={[styles.detail, theme.background.background6]}>
        <View style={styles.detailLine}>
          <Font style={[theme.font.font14, theme.fontWeight.semibold, styles.fill]}>
            {localize(`creatorPoster.${metric.key}.label`)}
          </Font>
          <CompChange type="cent" numString={metric.cent_str} />
        </View>
        <Font style={theme.fontColor.color6}>{localize(`creatorPoster.${metric.key}.desc`)}</Font>
      </View>
    </>
  );
}

/**
 * `dot` brings only the colours; size, border width and roundness come from `styles.dot`, so the
 * two entries differ in colour alone.
 */
function Legend({ text, dot }: { text: string; dot: ViewStyle }) {
  const { theme } = useTheme();
  return (
    <View style={styles.key}>
      <View style={[styles.dot, dot]} />
      <Font style={[theme.font.font10, theme.fontColor.color6]}>{text}</Font>
    </View>
  );
}

/**
 * The legend keeps to a third of the width, and its negative margin lets the chart begin 32 points
 * higher, using the free space beside it. A wider or taller legend could run into the chart.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { opacity: 0 },
  calendar: { marginRight: 10 },
  column: { paddingHorizontal: 12, gap: 12 },
  title: { alignItems: 'flex-start', gap: 6, paddingHorizontal: 8, paddingBottom: 6 },
  chip: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 11 },
  footer: { alignItems: 'center', paddingTop: 6 },
  legend: { maxWidth: '33%', gap: 2, marginBottom: -32 },
  key: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderWidth: 1, borderRadius: 4 },
  detail: { padding: 12, borderRadius: 12, gap: 4 },
  detailLine: { flexDirection: 'row', alignItems: 'center' },
});
