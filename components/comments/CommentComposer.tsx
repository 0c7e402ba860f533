/*
 * Lets a comment be typed, spoken and sent, and offers names while a mention is being typed. The
 * markup belongs to the caller: changes are worked out from `value` and go up through `onChange`,
 * and the caller must pass the result back, as the next edit is compared with it. Only the caret,
 * a forced place for it and the focus are kept here. Typing runs through `typeInto`; the caret
 * then decides whether `findOpenMention` sees an open mention, and picking a suggestion runs
 * `insertMention`.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  ActivityIndicator,
  FlatList,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type TextInput,
} from 'react-native';

import { appStrings } from '@/core/strings';
import { appColors, globalStyles, shadow, touchTarget } from '@/core/theme';

import { IconButton } from '../buttons/IconButton';
import { Touchable } from '../buttons/Touchable';
import { FormFields } from '../inputs/FormFields';
import { ZUDImage } from '../media/ZUDImage';
import { SpeechConverter } from '../voice/SpeechConverter';
import { CommentBox } from './CommentBox';
import {
  findOpenMention,
  insertMention,
  readComment,
  typeInto,
  type Mentionable,
  type Trigger,
} from './markup';

/** One that can be mentioned, with its picture. */
export interface MentionSuggestion extends Mentionable {
  imageUrl?: string | null;
}

interface CommentComposerProps {
  ref?: Ref<{ focus: () => void }>;
  /** The comment's markup, as `commentFormat` holds it. */
  value: string;
  onChange: (markup: string) => void;
  /** Called only when there is something to send. */
  onSend: () => void;
  isSending?: boolean;
  /** Offered after "@". */
  people?: readonly MentionSuggestion[];
  /** Offered after "#". */
  diseases?: readonly MentionSuggestion[];
  /** The farmer's own picture. */
  profilePic?: string | null;
  speechContext: string;
}

const longestComment = 500;

/** The bar at the foot of a page where a comment is written, spoken and sent. */
export function CommentComposer({
  ref,
  value,
  onChange,
  onSend,
  isSending = false,
  people = [],
  diseases = [],
  profilePic,
  speechContext,
}: CommentComposerProps) {
  const box = useRef<TextInput>(null);
  // Counted in the text as it is read, not in the markup, because `findOpenMention` and
  // `insertMention` expect it so.
  const [caret, setCaret] = useState(0);
  /** Where the caret is to go after a name was put in. */
  const [place, setPlace] = useState<number>();
  const [isFocused, setIsFocused] = useState(false);
  const { height } = useWindowDimensions();
  useImperativeHandle(ref, () => ({ focus: () => box.current?.focus() }));

  const open = findOpenMention(value, caret);
  const offered: Record<Trigger, readonly MentionSuggestion[]> = { '@': people, '#': diseases };
  const keyword = open?.keyword.toLocaleLowerCase() ?? '';
  // An empty keyword is part of every name, so a bare "@" offers all the people. A match may stand
  // anywhere in the name: "kum" finds "Ravi Kumar".
  const suggestions = open
    ? offered[open.trigger].filter(({ name }) => name.toLocaleLowerCase().includes(keyword))
    : [];

  const choose = (chosen: Mentionable) => {
    if (!open) return;
    const after = insertMention(value, caret, open, chosen);
    onChange(after.markup);
    setCaret(after.caret);
    setPlace(after.caret);
    box.current?.focus();
  };
  const isEmpty = !value.trim();
  // The keyboard's submit key comes here too, even while no send button is drawn, so an empty
  // comment and a second sending have to be stopped at this point.
  const send = () => {
    if (!isEmpty && !isSending) onSend();
  };

  return (
    <FormFields isSending={isSending} style={styles.bar}>
      {suggestions.length > 0 && (
        <FlatList
          data={suggestions}
          keyExtractor={({ id }) => id}
          initialNumToRender={10}
          keyboardShouldPersistTaps="always"
          style={[styles.suggestions, { maxHeight: height * 0.6 }]}
          renderItem={({ item }) => (
            <Touchable
              style={styles.suggestion}
              onPress={() => choose(item)}
              testID="mentionSuggestion"
            >
              <ZUDImage imageUrl={item.imageUrl} imageStyle={styles.face} resizeMode="cover" />
              <Text style={[globalStyles.defaultText, styles.name]}>{item.name}</Text>
            </Touchable>
          )}
        />
      )}
      <View style={styles.row}>
        <ZUDImage imageUrl={profilePic} imageStyle={styles.face} resizeMode="cover" />
        <View style={[styles.frame, isFocused && styles.focused]}>
          <CommentBox
            ref={box}
            testID="comment"
            parts={readComment(value)}
            placeholder={appStrings.addcomment}
            maxLength={longestComment}
            returnKeyType="done"
            selection={place === undefined ? undefined : { start: place, end: place }}
            onChangeText={(typed) => {
              // The box reports plain text only. Comparing it with the old markup lets untouched
              // mentions keep their ids, while one that is typed into becomes ordinary text.
              const after = typeInto(value, typed);
              setPlace(undefined);
              setCaret(after.caret);
              onChange(after.markup);
            }}
            onSelectionChange={({ nativeEvent }) => {
              setPlace(undefined);
              setCaret(nativeEvent.selection.end);
            }}
            onSubmitEditing={send}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
          />
        </View>
        {isSending ? (
          <ActivityIndicator color={appColors.sfPrimaryColor} style={styles.control} />
        ) : isEmpty ? (
          <SpeechConverter speechContext={speechContext} onSaveTextHandler={onChange} />
        ) : (
          <IconButton
            icon={{ name: 'send' }}
            label="send"
            testID="send"
            color={appColors.sfPrimaryColor}
            onPress={send}
          />
        )}
      </View>
    </FormFields>
  );
}

const styles = StyleSheet.create({
  bar: { flexShrink: 1, backgroundColor: appColors.white, ...shadow(15) },
  suggestions: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: appColors.sfBorder },
  suggestion: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 6,
    paddingHorizontal: 10,
  },
  name: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, padding: 8 },
  face: {
    width: 36,
    height: 36,
    marginVertical: 4,
    borderRadius: 18,
    backgroundColor: appColors.whiteSmoke,
  },
  frame: {
    flex: 1,
    minWidth: 0,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: appColors.borderColor,
    overflow: 'hidden',
  },
  focused: { borderColor: appColors.sfPrimaryColor },
  control: { width: touchTarget, height: touchTarget },
});
