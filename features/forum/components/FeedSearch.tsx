import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CustomSearchBar } from '@/components';
import { appStrings } from '@/core/strings';

interface FeedSearchProps {
  /** Another record puts its text into the box. */
  asked: { text: string };
  search: (text: string, how: 'text' | 'voice') => void;
  endSearch: () => void;
}

/** The feed's search box. It keeps what is typed to itself, so that the feed isn't drawn for a letter. */
export function FeedSearch({ asked, search, endSearch }: FeedSearchProps) {
  const [text, setText] = useState(asked.text);
  const [followed, setFollowed] = useState(asked);
  if (followed !== asked) {
    setFollowed(asked);
    setText(asked.text);
  }
  const type = (typed: string) => {
    setText(typed);
    if (!typed) endSearch();
  };
  return (
    <CustomSearchBar
      searchText={text}
      onSearch={(found, isTyped) => (isTyped ? type(found) : search(found, 'voice'))}
      onSubmitEnd={() => search(text, 'text')}
      clearSearch={type}
      placeholder={appStrings.searchposts}
      containerStyle={styles.box}
    />
  );
}

const styles = StyleSheet.create({ box: { paddingHorizontal: 0 } });
