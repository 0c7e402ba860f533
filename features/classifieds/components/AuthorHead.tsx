/*
 * Draws the head of an ad or comment: the first author's picture, badge and name, with the age of
 * the writing below. A press sets the local open state, which mounts the modal about that same
 * author. The modal is handed the setter itself, so it can take itself away again by setting
 * false.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BadgeIcon, Touchable, ZUDImage } from '@/components';
import { getDifferenceInDates } from '@/core/dates';
import { appColors, globalStyles, touchTarget } from '@/core/theme';
import { getUserFullname } from '@/core/utils';

import { nobody } from '../shapes';
import type { AdAuthor } from '../types';
import { AdUserModal } from './AdUserModal';

interface AuthorHeadProps {
  /** The first one is who has written it. */
  authors: readonly AdAuthor[];
  /** When the ad or comment was written. */
  writtenAt: string;
}

/** Who has written something, and how long ago. A press tells more about them. */
export function AuthorHead({ authors, writtenAt }: AuthorHeadProps) {
  // An empty list gives undefined here, so the default steps in and the reads of name, picture and
  // badge below still work. Authors after the first are ignored.
  const [author = nobody] = authors;
  // The modal is mounted only while this is true, so each opening starts it with fresh state of
  // its own.
  const [isOpen, setIsOpen] = useState(false);
  const name = getUserFullname(author.firstName, author.lastName);
  return (
    <>
      <Touchable
        onPress={() => setIsOpen(true)}
        accessibilityLabel={name}
        testID="author"
        style={styles.row}
      >
        <ZUDImage imageUrl={author.profilePic} resizeMode="cover" imageStyle={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.nameLine}>
            <BadgeIcon badge={author.badgesData} />
            <Text style={[globalStyles.defaultBoldText, styles.name]}>{name}</Text>
          </View>
          <Text style={[globalStyles.defaultSmallText, styles.age]}>
            {getDifferenceInDates(writtenAt)}
          </Text>
        </View>
      </Touchable>
      {isOpen && <AdUserModal userData={author} showModal setShowModal={setIsOpen} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, minHeight: touchTarget, flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: appColors.whiteSmoke },
  texts: { flex: 1 },
  nameLine: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  age: { color: appColors.nevada },
});
