/*
 * Draws a small comment thread with a composer under it, using sample people, one disease and
 * bundled pictures. The draft lives here and is handed to the composer; sending appends it to the
 * list, puts its summary on the line below the comments and empties the draft. That same line also
 * shows what a pressed user tag, disease tag or link hands over, so the latest event replaces the
 * one before.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { CommentComposer, CommentText, summariseComment } from '@/components';
import { appStrings } from '@/core/strings';
import { globalStyles } from '@/core/theme';
import { images } from '@/src/assets/images';

import { addressOf } from '../samples';

/**
 * A name's position becomes its id as a string, so the first is '0', which is the id that the user
 * tag in the first comment carries. Reordering the list would make that tag point to someone else.
 */
const names = ['Ravi Kumar', 'సునీత రెడ్డి', 'Sunil', 'Lakshmi Devi', 'Ramesh', 'Meena', 'Arjun'];

/** What is sent joins the comments above the bar. */
export function CommentSection() {
  // The list only grows at its end, which is what lets the index serve as key: a comment never
  // changes its place.
  const [comments, setComments] = useState<string[]>([
    'Spray neem oil, {@}[Ravi Kumar](0): {#}[Leaf blight](d1), see https://krishi.example/neem.',
  ]);
  const [draft, setDraft] = useState('');
  const [pressed, setPressed] = useState('');
  const faces = [images.plantingImg, images.sprayingImg].map(addressOf);
  return (
    <View style={styles.page}>
      <ScrollView style={styles.page} contentContainerStyle={styles.comments}>
        {comments.map((markup, index) => (
          <CommentText
            key={index}
            markup={markup}
            onUserTagPress={setPressed}
            onDiseaseTagPress={setPressed}
            onHyperLinkPress={setPressed}
          />
        ))}
        <Text style={globalStyles.defaultSmallText} testID="pressed">
          {pressed}
        </Text>
      </ScrollView>
      <CommentComposer
        value={draft}
        onChange={setDraft}
        onSend={() => {
          // Appends to the list as it is at update time. The draft comes from this render, so
          // emptying it two lines further down doesn't change what was added or summarised.
          setComments((before) => [...before, draft]);
          setPressed(JSON.stringify(summariseComment(draft)));
          setDraft('');
        }}
        people={names.map((name, id) => ({ id: String(id), name, imageUrl: faces[id % 2] }))}
        diseases={[{ id: 'd1', name: appStrings.pestguide, imageUrl: faces[0] }]}
        profilePic={faces[1]}
        speechContext="gallery"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  comments: { gap: 12, padding: 15 },
});
