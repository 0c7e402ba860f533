/*
 * Holds the state of the name field and saves what was typed. The edit icon opens the field,
 * typing goes into the draft, and an update sends the draft through `updateOnce`, which also
 * supplies `isUpdating`. Success empties the draft; either outcome shows a toast and closes the
 * field.
 */
import { useState } from 'react';

import { useOneAtATime } from '@/components';
import { logEventsIntoExternalSource } from '@/core/analytics';
import { recordErrorHandler } from '@/core/errors';
import { useAppDispatch } from '@/core/state';
import { appStrings } from '@/core/strings';
import { showToaster } from '@/core/toasts';
import { updateUserNameApi, useNameDraft } from '@/features/account';

/** The name field that opens in place of the name. What was typed stays for the next time. */
export function useNameEdit() {
  const dispatch = useAppDispatch();
  const [isEditing, setIsEditing] = useState(false);
  const [isUpdating, updateOnce] = useOneAtATime();
  const [name, setName] = useNameDraft();

  const onEditNameIconPressHandler = () => {
    void logEventsIntoExternalSource('user_profile_name_update', null, 'drawer', 'click');
    setIsEditing(true);
  };

  const onNameChangeHandler = (text: string) => {
    // Logs when the text is one letter long rather than at every key: typing "Ram" logs at "R"
    // alone, though deleting back to "R" logs again.
    if (text.length === 1) {
      void logEventsIntoExternalSource('mobile_app_textinput', null, 'nameDrawer', 'click', null, {
        inputValue: text,
      });
    }
    setName(text);
  };

  const onUpdateUserNameHandler = () => {
    // A name of spaces trims to nothing, so no request starts and the field stays open.
    if (!name.trim()) return;
    void updateOnce(async () => {
      void logEventsIntoExternalSource('user_profile_name_update', null, 'drawer', 'update', null, {
        userName: name,
      });
      try {
        await dispatch(updateUserNameApi(name));
        // Stands after the `await`, so a failed update keeps the draft for another try.
        setName('');
        showToaster(appStrings.successuserprofileupdate, 'SHORT', 'TOP', 'SUCCESS');
      } catch (error) {
        showToaster(appStrings.errorusernameupdate, 'SHORT', 'TOP', 'ERROR');
        recordErrorHandler(error, 'onUpdateUserNameHandler');
      }
      setIsEditing(false);
    });
  };

  return {
    isEditing,
    isUpdating,
    name,
    onEditNameIconPressHandler,
    onNameChangeHandler,
    onUpdateUserNameHandler,
  };
}
