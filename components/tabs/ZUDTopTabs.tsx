import { memo, useCallback, useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Keyboard,
  Platform,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';

import { useAppSelector } from '@/core/state';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';
import { useLatest } from '@/platform/useLatest';

import { Touchable } from '../buttons/Touchable';
import { ErrorBoundary } from '../feedback/ErrorBoundary';
import { useRead } from '../list/useRead';
import { useIsScreenInFront } from '../screen/useIsScreenInFront';
import { useTimesOpened } from '../screen/useTimesOpened';
import { ShownContext } from './useIsTabShown';

type ReadAhead = (signal: AbortSignal) => Promise<unknown>;

export interface TopTab<Name extends string = string> {
  name: Name;
  title: string;
  /** Mounted when its tab is first shown, and kept from then on. */
  content: ReactNode;
  /** Puts what the content shows first into the store, where it is by the time of the press. */
  readAhead?: ReadAhead;
  /** Stands in place of the content when that can't be drawn. */
  errorTitle?: string;
}

interface ZUDTopTabsProps<Name extends string> {
  tabs: readonly TopTab<Name>[];
  /** Shown first, also when the open screen is opened again; the first of the list unless given. */
  firstTab?: string;
  /** A tab has become the shown one: by a press, at first, or because its screen is in front again. */
  onShow?: (name: Name) => void;
  /** Another tab or another screen has taken its place. */
  onHide?: (name: Name) => void;
}

interface PanelProps {
  isCurrent: boolean;
  isInFront: boolean;
  errorTitle?: string;
  children: ReactNode;
}

/** A hidden panel keeps its size and place, and is drawn anew only when it is shown again. */
const Panel = memo(
  function Panel({ isCurrent, isInFront, errorTitle, children }: PanelProps) {
    return (
      <View
        role="tabpanel"
        style={[StyleSheet.absoluteFill, !isCurrent && styles.hidden]}
        pointerEvents={isCurrent ? 'auto' : 'none'}
        importantForAccessibility={isCurrent ? 'auto' : 'no-hide-descendants'}
        aria-hidden={!isCurrent}
      >
        <ShownContext value={isCurrent && isInFront}>
          <ErrorBoundary errorTitle={errorTitle}>{children}</ErrorBoundary>
        </ShownContext>
      </View>
    );
  },
  (before, now) => !before.isCurrent && !now.isCurrent,
);

/** Stands for a tab that isn't mounted yet. Once it is, it reads for itself, and a late answer is dropped. */
function Unopened({ readAhead }: { readAhead: ReadAhead }) {
  const language = useAppSelector(({ auth }) => auth.selectedLanguage);
  useRead(language, readAhead, { quiet: true });
  return null;
}

/**
 * Tabs below a header. They change by a press only, so there is no pager beneath: swipes belong to
 * the rails and maps inside.
 */
export function ZUDTopTabs<Name extends string>({
  tabs,
  firstTab,
  onShow,
  onHide,
}: ZUDTopTabsProps<Name>) {
  const [chosen, setChosen] = useState(firstTab);
  const times = useTimesOpened();
  const [followed, setFollowed] = useState(times);
  if (followed !== times) {
    setFollowed(times);
    if (firstTab) setChosen(firstTab);
  }
  const current = (tabs.find(({ name }) => name === chosen) ?? tabs[0])?.name;
  const [opened, setOpened] = useState<readonly string[]>([]);
  if (current !== undefined && !opened.includes(current)) setOpened([...opened, current]);

  const isInFront = useIsScreenInFront();
  const latest = useLatest({ onShow, onHide });
  const shown = useRef<Name>(undefined);
  useEffect(() => {
    const next = isInFront ? current : undefined;
    if (next === shown.current) return;
    if (shown.current !== undefined) latest.current.onHide?.(shown.current);
    shown.current = next;
    if (next !== undefined) latest.current.onShow?.(next);
  }, [isInFront, current, latest]);

  const bar = useRef<ScrollView>(null);
  const places = useRef<Record<string, number>>({});
  const select = (name: Name) => {
    Keyboard.dismiss();
    setChosen(name);
  };
  const reveal = useCallback((name: string | undefined, animated: boolean) => {
    const place = places.current[name ?? ''];
    // A glimpse of the tab before it tells that there are more.
    if (place !== undefined)
      bar.current?.scrollTo({ x: Math.max(0, place - touchTarget), animated });
  }, []);
  useEffect(() => reveal(current, true), [current, reveal]);

  return (
    <View style={styles.page}>
      <ScrollView
        ref={bar}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // The places are known only after the first drawing, and change with the language.
        onContentSizeChange={() => reveal(current, false)}
        onLayout={() => reveal(current, false)}
        role="tablist"
        style={styles.bar}
        contentContainerStyle={styles.labels}
      >
        {tabs.map(({ name, title }) => {
          const isCurrent = name === current;
          return (
            <Touchable
              key={name}
              testID={name}
              onPress={() => select(name)}
              onLayout={({ nativeEvent }) => {
                places.current[name] = nativeEvent.layout.x;
                if (isCurrent) reveal(name, false);
              }}
              accessibilityRole="tab"
              accessibilityState={{ selected: isCurrent }}
              style={[styles.tab, isCurrent && styles.currentTab]}
            >
              <Text
                style={[globalStyles.defaultText, styles.label, isCurrent && styles.currentLabel]}
              >
                {title}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
      <View style={styles.page}>
        {tabs
          .filter(({ name }) => opened.includes(name))
          .map(({ name, content, errorTitle }) => (
            <Panel
              key={name}
              isCurrent={name === current}
              isInFront={isInFront}
              errorTitle={errorTitle}
            >
              {content}
            </Panel>
          ))}
        {tabs.map(
          ({ name, readAhead }) =>
            readAhead && !opened.includes(name) && <Unopened key={name} readAhead={readAhead} />,
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    backgroundColor: appColors.white,
    borderBottomWidth: 1,
    borderBottomColor: appColors.borderColor,
  },
  labels: { flexGrow: 1 },
  tab: {
    flexGrow: 1,
    minHeight: touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    // Narrow enough that a fourth one shows at the edge of a small phone.
    paddingHorizontal: 10,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  currentTab: { borderBottomColor: appColors.sfPrimaryColor },
  label: { color: appColors.nevada, textTransform: 'capitalize' },
  currentLabel: { fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
  // Not "display: none": a list would lose its place. In a browser nothing in it can take the focus.
  hidden: {
    opacity: 0,
    zIndex: -1,
    ...(Platform.OS === 'web' && ({ visibility: 'hidden' } as ViewStyle)),
  },
});
