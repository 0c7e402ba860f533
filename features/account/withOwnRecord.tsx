import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Error, useRead, ZUDActivityIndicator } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings, type StringKey } from '@/core/strings';
import { appColors } from '@/core/theme';

import { updateUserDataToStoreApi } from './actions/profile';

/**
 * A screen that edits the farmer's record. The record may not have arrived since the start: opened
 * without it, the screen would save empty fields over hers, or those of the last run.
 */
export function withOwnRecord<Props extends object>(
  Screen: ComponentType<Props>,
  failureText: StringKey,
) {
  return function OwnRecordScreen(props: Props) {
    const dispatch = useAppDispatch();
    // The switches for notifications come with the record only, and aren't saved.
    const isMissing = useAppSelector(({ auth }) => !auth.notifications);
    const language = useAppSelector(({ auth }) => auth.selectedLanguage);
    const {
      data: isRead,
      hasFailed,
      reload,
    } = useRead(isMissing, () => dispatch(updateUserDataToStoreApi(language)).then(() => true));
    if (!isMissing || isRead) return <Screen {...props} />;
    return (
      <View style={styles.page}>
        {hasFailed ? (
          <Error errorMsg={appStrings[failureText]} tryAgainHandler={reload} />
        ) : (
          <ZUDActivityIndicator iconSize="large" />
        )}
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: appColors.white },
});
