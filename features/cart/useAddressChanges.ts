/*
 * Runs the two changes that the address list offers, deletion and a new default, and reports each
 * with a toast. Both go through the same `changeOnce` guard, and their requests through
 * `saveInTurn`. A deletion takes two steps: `askToDelete` stores the address, which opens the
 * dialog, and only its submit sends anything.
 */
import { useState } from 'react';

import { useOneAtATime } from '@/components';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { getStoreState, useAppDispatch } from '@/core/state';
import { appStrings, type StringKey } from '@/core/strings';
import { showToaster } from '@/core/toasts';

import { addShippingAddress } from './actionTypes';
import {
  saveInTurn,
  useDeleteUserAddressPutMutation,
  useUpdateUserAddressPutMutation,
} from './addressApi';
import { beginPick, findListed } from './addresses';
import { getUserListOfAddress } from './selectors';
import type { AddressChangeReply, UserAddress } from './types';

/**
 * Turns double quotes into single ones for the error record: `{"id":"7"}` becomes `{'id':'7'}`.
 */
const describe = (body: object) => JSON.stringify(body).replace(/"/g, "'");

/** Deletes an address of the list, once the farmer has confirmed it, or makes it the default one. */
export function useAddressChanges() {
  const dispatch = useAppDispatch();
  const [sendDeletion] = useDeleteUserAddressPutMutation();
  const [sendUpdate] = useUpdateUserAddressPutMutation();
  const [isBusy, changeOnce] = useOneAtATime();
  const [chosen, setChosen] = useState<UserAddress>();

  /** Resolves to whether the service has done it, and tells the farmer. */
  const change = async (
    work: Promise<AddressChangeReply>,
    success: StringKey,
    context: string,
  ): Promise<boolean> => {
    // A rejection is recorded and ends here, so callers get false instead of an exception. That
    // relies on `recordErrorHandler` returning nothing truthy.
    const isDone = !!(await work.catch((error) => recordErrorHandler(error, context)));
    const text = appStrings[isDone ? success : 'errorsomeoccured'];
    showToaster(text, 'LONG', 'TOP', isDone ? 'SUCCESS' : 'ERROR');
    return isDone;
  };

  const deleteUserAddress = () =>
    changeOnce(async () => {
      // The id is taken and the dialog closed before the request starts. An address without an id
      // ends here, with nothing sent and no toast.
      const body = { id: chosen?.id };
      setChosen(undefined);
      if (!body.id) return;
      await saveInTurn(() =>
        change(
          sendDeletion(body).unwrap(),
          'successaddressdeleted',
          `deleteUserAddressAPI | API: ${apiEndpoints.deleteUserAddressUrl} | Payload: ${describe(body)}`,
        ),
      );
    });

  const updateToDefaultAddress = (address: UserAddress) =>
    changeOnce(async () => {
      // Taken before the wait in `saveInTurn`, so that the moment of her tap counts and not the
      // moment the request gets its turn.
      const isLatest = beginPick();
      await saveInTurn(async () => {
        // Read from the store only when the turn comes, as an earlier save may have changed the
        // record since the row was rendered. If it is no longer listed, the row's own copy is
        // sent.
        const held = findListed(getUserListOfAddress(getStoreState()!), address) ?? address;
        // The flags come after the spread so that they win: a held `isDefault: false` goes out as
        // true.
        const body = { ...held, isDefaultAddressUpdated: true, isDefault: true };
        const isDone = await change(
          sendUpdate(body).unwrap(),
          'successaddressmadedefault',
          `updateUserAddressAPI | API: ${apiEndpoints.updateUserAddressUrl} | Payload: ${describe(body)}`,
        );
        // The new default also becomes the shipping address, unless the change failed or another
        // pick has begun meanwhile.
        if (isDone && isLatest()) dispatch(addShippingAddress(body));
      });
    });

  return {
    isBusy,
    askToDelete: setChosen,
    updateToDefaultAddress,
    confirmation: {
      showModal: !!chosen,
      message: appStrings.deleteaddressconfirmation,
      onSubmit: deleteUserAddress,
      // Clearing `chosen` is what closes the dialog, as `showModal` is derived from it.
      onClose: () => setChosen(undefined),
    },
  };
}
