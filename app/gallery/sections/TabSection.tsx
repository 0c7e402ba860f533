/*
 * Shows four tabs, three with long lists and one whose content throws when drawn. Each list asks
 * useIsTabShown whether its tab is shown and marks its rows if not. Each name that the tabs report
 * through onShow is added to a line above them, which thus keeps the order of visits, repeats
 * included.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useIsTabShown, ZUDList, ZUDTopTabs } from '@/components';
import { appStrings } from '@/core/strings';
import { globalStyles } from '@/core/theme';

/**
 * Made once, so the list gets the same array on each render. Ids run from 0 to 59, and the rows
 * show them as 1 to 60.
 */
const rows = Array.from({ length: 60 }, (_, row) => ({ id: row }));

function Rows({ title }: { title: string }) {
  // Read here and not in the section, because the hook has to run inside a tab's content.
  // renderItem closes over the result; memoising it without isShown would leave the old mark on
  // the rows.
  const isShown = useIsTabShown();
  return (
    <ZUDList
      data={rows}
      renderItem={({ item }) => (
        <Text style={[globalStyles.defaultText, styles.row]}>
          {title} {item.id + 1}
          {isShown ? '' : ' (hidden)'}
        </Text>
      )}
    />
  );
}

function Broken(): never {
  // No import shadows Error in this module, so this is the built-in class.
  throw new Error('This tab fails by itself');
}

/** Tabs that don't fit the width, of which one can't be drawn. */
export function TabSection() {
  const [shown, setShown] = useState<string[]>([]);
  const { cropadvisory, cropguide, pestguide, fertilizercal, errorboundarypestcare } = appStrings;
  return (
    <View style={styles.page}>
      <Text style={[globalStyles.defaultSmallText, styles.row]} testID="shownTabs">
        {shown.join(', ')}
      </Text>
      <ZUDTopTabs
        firstTab="guideTab"
        onShow={(name) => setShown((before) => [...before, name])}
        tabs={[
          { name: 'advisoryTab', title: cropadvisory, content: <Rows title={cropadvisory} /> },
          { name: 'guideTab', title: cropguide, content: <Rows title={cropguide} /> },
          {
            name: 'protectionTab',
            title: pestguide,
            content: <Broken />,
            errorTitle: errorboundarypestcare,
          },
          { name: 'calculatorTab', title: fertilizercal, content: <Rows title={fertilizercal} /> },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { paddingVertical: 12, paddingHorizontal: 15 },
});
