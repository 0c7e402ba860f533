/*
 * Shows the search bars and the speech button, each tied to its own piece of state so that they
 * don't affect one another. What a bar reports comes back to it as its text. The custom bar also
 * reports whether the text was typed, and a line below it tells which; the speech button's text
 * appears beside it.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { CustomSearchBar, SpeechConverter, ZUDSearchBar } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, globalStyles } from '@/core/theme';

import { Specimen } from '../Specimen';

export function SearchSection() {
  // The setter serves for both searching and clearing, so clearing stores whatever text the bar
  // passes along. The second bar has a fixed text and handlers that do nothing, so its text can't
  // change.
  const [crop, setCrop] = useState('');
  // Text and origin are kept in one object so that they change together and the line below never
  // pairs a new text with an old origin. Clearing sets typed back to true; with an empty text the
  // line stays blank whatever the origin.
  const [post, setPost] = useState({ text: '', typed: true });
  const [comment, setComment] = useState('');
  return (
    <>
      <Specimen title="ZUDSearchBar">
        <ZUDSearchBar
          id="gallery"
          searchText={crop}
          placeholder={appStrings.searchcrop}
          searchFilter={setCrop}
          clearSearch={setCrop}
        />
      </Specimen>
      <Specimen title="ZUDSearchBar with a text">
        <ZUDSearchBar
          searchText={appStrings.errorboundaryproducts}
          searchFilter={() => undefined}
          clearSearch={() => undefined}
          hasOnlyBottomBorder
        />
      </Specimen>
      <Specimen title="CustomSearchBar" style={styles.green}>
        <CustomSearchBar
          searchText={post.text}
          placeholder={appStrings.searchposts}
          onSearch={(text, typed) => setPost({ text, typed })}
          clearSearch={(text) => setPost({ text, typed: true })}
        />
      </Specimen>
      <Text style={globalStyles.defaultSmallText} testID="searchOrigin">
        {post.text && (post.typed ? 'typed' : 'spoken')}
      </Text>
      <Specimen title="SpeechConverter" style={styles.row}>
        <SpeechConverter speechContext="gallery" onSaveTextHandler={setComment} />
        <Text style={[globalStyles.defaultText, styles.comment]}>{comment}</Text>
      </Specimen>
    </>
  );
}

/**
 * The negative margin widens the green band by 15 on each side beyond the space its parent gives
 * it. In the speech row, flex: 1 leaves the text the width beside the button, where it can wrap.
 */
const styles = StyleSheet.create({
  green: {
    marginHorizontal: -15,
    paddingVertical: 12,
    backgroundColor: appColors.sfPrimaryColor,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 4 },
  comment: { flex: 1 },
});
