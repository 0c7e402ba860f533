/*
 * Shows one section of samples at a time under two rows of tabs, one for the language and one for
 * the section. It stands apart from the app: it has its own small store and loads the fonts
 * itself, and App.tsx draws it in place of the usual providers. A change of language passes
 * through fonts, strings and store before the screen is drawn anew.
 */
import { configureStore } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { Touchable } from '@/components';
import { setStoreAccess, type StoreAccess } from '@/core/state';
import { appStrings, type LanguageCode } from '@/core/strings';
import { appColors, appFonts, globalStyles } from '@/core/theme';
import { ToastHost } from '@/core/toasts';
import { fonts } from '@/platform/fonts';

import type { GalleryRequest } from './request';
import { sections } from './sections';

const languages: LanguageCode[] = ['en', 'hi', 'te', 'ta', 'kn'];
const store = configureStore({
  reducer: {
    // The language action replaces the whole slice; any other action leaves it as it is. Before
    // the first one the slice is an empty object, so samples can't count on other auth fields.
    auth: (state: object = {}, action: { type: string; selectedLanguage?: LanguageCode }) =>
      action.type === 'language' ? { selectedLanguage: action.selectedLanguage } : state,
  },
});
// Runs when this module loads. The cast is needed because this store has the auth slice alone.
setStoreAccess(store as unknown as StoreAccess);

interface TabsProps<Name extends string> {
  names: readonly Name[];
  current: Name;
  onSelect: (name: Name) => void;
}

/**
 * Names serve as keys, so they must differ within a row. The type parameter lets onSelect take the
 * same names that the row was given.
 */
function Tabs<Name extends string>({ names, current, onSelect }: TabsProps<Name>) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.tabs}>
      {names.map((name) => (
        <Touchable
          key={name}
          style={[styles.tab, name === current && styles.currentTab]}
          onPress={() => onSelect(name)}
          accessibilityRole="tab"
          accessibilityState={{ selected: name === current }}
        >
          <Text style={[globalStyles.defaultText, name === current && styles.currentName]}>
            {name}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/** Every component of the kit in its states, for looking at them. Part of development builds only. */
export function Gallery({ section: firstSection, language: firstLanguage }: GalleryRequest) {
  // A request without a section name has an empty one, which gives way to the default.
  const [name, setName] = useState(firstSection || 'feedback');
  const [language, setLanguage] = useState<LanguageCode>();

  // Font and texts come first: the state change at the end draws the samples, which would
  // otherwise appear with the old texts.
  const switchLanguage = async (code: LanguageCode) => {
    await fonts.loadLanguageFont(code);
    await appStrings.setLanguage(code);
    store.dispatch({ type: 'language', selectedLanguage: code });
    setLanguage(code);
  };
  useEffect(() => {
    void fonts.load().then(() => switchLanguage(firstLanguage));
  }, [firstLanguage]);

  // Nothing is drawn until the first switch has finished.
  if (!language) return null;
  // An unknown name from the address falls back to the first section, and the tab marked below is
  // that section's.
  const section = sections.find((candidate) => candidate.name === name) ?? sections[0]!;
  const { Content } = section;
  // The language in the key mounts the samples afresh, so their state starts over too. A section
  // marked isPage gets no ScrollView around it and fills the room itself.
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <SafeAreaView style={styles.screen}>
          <Tabs names={languages} current={language} onSelect={switchLanguage} />
          <Tabs
            names={sections.map((each) => each.name)}
            current={section.name}
            onSelect={setName}
          />
          {section.isPage ? (
            <Content key={language} />
          ) : (
            <ScrollView
              key={`${section.name} ${language}`}
              style={styles.body}
              contentContainerStyle={styles.content}
              keyboardShouldPersistTaps="handled"
            >
              <Content />
            </ScrollView>
          )}
          <ToastHost />
        </SafeAreaView>
      </SafeAreaProvider>
    </Provider>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps the tab rows at the height of their tabs.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.white },
  tabs: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: appColors.sfBorder },
  tab: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  currentTab: { borderBottomWidth: 2, borderBottomColor: appColors.sfPrimaryColor },
  currentName: { fontFamily: appFonts.mediumFont, color: appColors.sfPrimaryColor },
  body: { flex: 1 },
  content: { padding: 15 },
});
