/*
 * Shows one paged source in two lists, a horizontal and a vertical one, with a radio to choose
 * between rows, no rows and failure. The choice is both the question given to usePages and an
 * argument of the loader, and the result is spread into both lists, so they share one set of
 * pages. The loader answers from memory after a delay.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { usePages, ZUDList, ZUDRadio } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

const pageSize = 10;
const lastPage = 4;
/**
 * The radio's options and the Outcome type both come from this list, so a new value needs adding
 * only here and handling in the loader.
 */
const outcomes = ['rows', 'empty', 'failed'] as const;
type Outcome = (typeof outcomes)[number];

interface Row {
  id: number;
  title: string;
}

/**
 * The only prop is a string, so memo skips rows whose title hasn't changed even when the list
 * calls renderItem again.
 */
const RowView = memo(function RowView({ title }: { title: string }) {
  return (
    <View style={styles.row}>
      <Text style={globalStyles.titleStyle}>{title}</Text>
      <Text style={globalStyles.defaultText}>{appStrings.selectcropsadvisory}</Text>
    </View>
  );
});

const waitFor = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** A service of its own: page 3 fails once. */
function createLoader() {
  // Belongs to one loader, not to the module: each call of createLoader starts with a page 3 that
  // has yet to fail.
  let hasFailed = false;
  return async (outcome: Outcome, page: number) => {
    // The wait comes before the outcome is decided, so failures take as long as rows do.
    await waitFor(700);
    if (outcome === 'failed' || (page === 3 && !hasFailed)) {
      hasFailed ||= page === 3;
      throw new Error('No connection');
    }
    // Pages 1 to 4 hold 10 rows each, 40 in all; page 5 gives an empty array, not an error.
    const isOver = outcome === 'empty' || page > lastPage;
    return Array.from({ length: isOver ? 0 : pageSize }, (_, index): Row => {
      // Pages count from 1. Page 3 starts at (3 - 1) * 10 + 0 + 1 = 21 and ends at 30, so ids
      // neither repeat nor leave gaps.
      const id = (page - 1) * pageSize + index + 1;
      return { id, title: `Row ${id}` };
    });
  };
}

export function ListSection() {
  const [outcome, setOutcome] = useState<Outcome>('rows');
  // React calls createLoader once and keeps the function it returns. A loader made on each render
  // would forget that page 3 has already failed, and trying again would fail each time.
  const [load] = useState(createLoader);
  const rows = usePages({ question: outcome, pageSize, loadPage: (page) => load(outcome, page) });
  return (
    <View style={styles.page}>
      <View style={styles.panel}>
        <ZUDRadio
          data={outcomes.map((value) => ({ label: value, value }))}
          activeType={outcome}
          onSelect={setOutcome}
        />
      </View>
      <View>
        <ZUDList
          {...rows}
          horizontal
          renderItem={({ item }) => <RowView title={item.title} />}
          emptyText={appStrings.nopostsfound}
        />
      </View>
      <ZUDList
        {...rows}
        renderItem={({ item }) => <RowView title={item.title} />}
        emptyText={appStrings.nopostsfound}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  panel: { paddingHorizontal: 15, paddingVertical: 5, backgroundColor: appColors.sfPrimaryColor },
  row: {
    padding: 15,
    gap: 4,
    borderBottomWidth: 1,
    borderBottomColor: appColors.sfBorder,
    backgroundColor: appColors.white,
  },
});
