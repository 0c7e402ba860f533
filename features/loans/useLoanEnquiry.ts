/*
 * Holds the state of a loan enquiry form and sends the enquiry. One draft per product keeps the
 * field texts, their validity and the last branch lookup, and starts with what the store knows of
 * the person. A pincode of full length starts a read, `showBranch` writes its answer into that
 * draft, and later renders take the branch from there. The form checks its own input and hands
 * `submit` either a fault or a way to send; success forgets the draft and leaves only the success
 * text.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import {
  areInputsValid,
  changeInput,
  useDraft,
  useRead,
  useSending,
  type FormInputs,
} from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { fit, type Shape } from '@/core/requests';
import { getStoreState, useAppSelector } from '@/core/state';
import { showToaster } from '@/core/toasts';
import { readMobileNumber } from '@/features/account';

import { logLoansEvent, type LoansEvent } from './bankPages';
import { getBranchDetailsBasedOnPincodeApi, readLeadReply } from './requests';
import type { BranchDetails, HdfcProductConfig, LeadSubmitReply } from './types';

type PersonField = 'firstName' | 'lastName' | 'mobileNo' | 'pinCode';
type BranchField = 'state' | 'district' | 'branchName';
export type SharedField = PersonField | BranchField;

export type Consent = 'LSPPrivacyPolicy' | 'ConsentRequestedProducts';

/**
 * `NoInfer` lets the field names come from `ownFields` alone, so a misspelt key in `branchFields`
 * is a type error and not a new field.
 */
interface LoanForm<Field extends string> {
  prodDetails: HdfcProductConfig;
  /** Values of the form's own fields at first; one that has a value is valid. */
  ownFields: Record<Field, string>;
  /** Which texts of the branch's record fill which fields. */
  branchFields: Partial<Record<NoInfer<Field> | BranchField, keyof BranchDetails>>;
}

/**
 * One press of the send button, as the form has judged it. With a `fault`, `submit` shows its text
 * and stops before it logs or sends.
 */
interface Submission {
  fault: { field?: string; text: string } | undefined;
  loanAmount: string;
  /** Told of the enquiry also when it can't be sent for want of a network. */
  logsOffline: boolean;
  /**
   * Gets empty strings when the store has no token or user. `readLeadReply` judges the reply, so a
   * refusal needn't be thrown here.
   */
  send: (accessToken: string, userId: string) => Promise<LeadSubmitReply>;
  toSuccessText: (reference: string) => string;
  name: string;
}

const branchShape: Shape<BranchDetails> = {
  state: '',
  district: '',
  city: '',
  branchNameForLead: '',
  branchCode: '',
  branchName: '',
};

/**
 * A field starts valid exactly when it has text: { firstName: 'A', pinCode: '' } gives the
 * validities { firstName: true, pinCode: false }.
 */
const startForm = <Field extends string>(values: Record<Field, string>): FormInputs<Field> => ({
  inputValues: values,
  inputValidites: Object.fromEntries(
    Object.entries(values).map(([field, value]) => [field, value !== '']),
  ) as Record<Field, boolean>,
});

/**
 * What the account lacks, and a mobile number that can't be read, becomes '' and so starts
 * invalid. The branch fields start blank, to be filled by a lookup or by hand.
 */
function getPerson(): Record<SharedField, string> {
  const auth = getStoreState()?.auth;
  return {
    firstName: auth?.userFirstname ?? '',
    lastName: auth?.userLastname ?? '',
    mobileNo: readMobileNumber(auth?.mobileNumber ?? '') ?? '',
    pinCode: auth?.pinCode ?? '',
    state: '',
    district: '',
    branchName: '',
  };
}

interface LoanDraft<Field extends string> {
  form: FormInputs<Field>;
  /** The branch of this pincode has been looked up, and has filled its fields if there is one. */
  lookup?: { pinCode: string; branch: BranchDetails };
}

/** What both enquiry forms do: their fields, the branch of the pincode, the consents, the sending. */
export function useLoanEnquiry<Own extends string>(loanForm: LoanForm<Own>) {
  type Field = Own | SharedField;
  const { prodDetails, ownFields, branchFields } = loanForm;
  // The draft and the sending share this key, so products that differ in `navigateTo` don't mix
  // their texts.
  const key = `loan ${prodDetails.navigateTo}`;
  // The own fields are spread last, so one that has the name of a shared field replaces the value
  // from the account.
  const [{ form, lookup }, change, forget] = useDraft<LoanDraft<Field>>(
    key,
    { form: startForm({ ...getPerson(), ...ownFields } as Record<Field, string>) },
    { isPrivate: true },
  );
  const { inputValues: values, inputValidites: validities } = form;
  const [consents, setConsents] = useState<Record<Consent, boolean>>({
    LSPPrivacyPolicy: false,
    ConsentRequestedProducts: false,
  });
  const [successText, setSuccessText] = useState('');
  const { isFocused } = useNavigation();
  // Runs with the text that a successful send resolves to. A failed or refused one throws instead,
  // so its draft stays for another try.
  const [isSending, sendOnce] = useSending(key, (text: string) => {
    forget();
    setSuccessText(text);
    // Who has left the form meanwhile would otherwise ask for the loan again.
    if (!isFocused()) showToaster(text, 'EXTRATOOLONG', 'TOP', 'SUCCESS');
  });
  // Subscribed, so that a returning network renders the form again and a lookup that waited for it
  // can start.
  const isConnected = useAppSelector(({ auth }) => auth.isConnectedToNetwork);

  // Sets a text and its validity together. A mobile number that can be read is stored in the form
  // that `readMobileNumber` returns; any other text is kept as typed, by default valid when it
  // isn't empty.
  const setField = (input: Field, text: string, isTextValid = text !== '') => {
    const number = input === 'mobileNo' && readMobileNumber(text);
    const [value, isValid] = number ? [number, true] : [text, isTextValid];
    // Builds on the held draft, not on the rendered `form`: `showBranch` sets several fields in a
    // row, and each call must keep what the one before has set.
    change((held) => ({
      ...held,
      form: changeInput(held.form, input, value, isValid),
    }));
  };

  // `loanCode` comes last, so no attribute of the caller can replace it.
  const log = (event: LoansEvent, attributes?: Record<string, string>) =>
    logLoansEvent(event, { ...attributes, loanCode: prodDetails.navigateTo });

  // A record that has text for the `district` field alone counts as no branch, and then every
  // mapped field is cleared. With a branch found, an empty source leaves its field as it is.
  const showBranch = (found: BranchDetails) => {
    const entries = Object.entries(branchFields) as [Field, keyof BranchDetails][];
    const isFound = entries.some(([field, source]) => field !== 'district' && found[source]);
    for (const [field, source] of entries) {
      if (!isFound) setField(field, '');
      else if (found[source]) setField(field, found[source]);
    }
    // Stored even when there is no branch, as {}, so that the same pincode isn't asked for again.
    const branch = isFound ? found : {};
    change((held) => ({ ...held, lookup: { pinCode, branch } }));
  };

  const pinCode = values.pinCode as string;
  // With 123456 looked up, deleting the 6 gives an empty branch at once, and typing it again finds
  // the held lookup without a new read.
  const isLookedUp = lookup?.pinCode === pinCode;
  const branch = (isLookedUp && lookup?.branch) || {};
  // The key is false, and nothing is read, when offline, when this pincode is looked up already,
  // or when it isn't 6 characters long. The answer is used through the draft, so only the loading
  // state is taken from here.
  const { isLoading: isLookingUp } = useRead(
    // Asked without a network it would not be asked again.
    isConnected && !isLookedUp && pinCode.length === 6 && pinCode,
    async (signal) => {
      Keyboard.dismiss();
      const accessToken = getStoreState()?.auth.accessToken ?? '';
      try {
        const reply = await getBranchDetailsBasedOnPincodeApi({ pinCode, accessToken, signal });
        showBranch(fit(branchShape, reply));
      } catch (error) {
        throw new Error('Unable to fetch the branch details for provided pincode', {
          cause: error,
        });
      }
    },
  );

  const toggleConsent = (consent: Consent) => {
    // Giving a consent is logged, withdrawing it isn't.
    if (!consents[consent]) log('zozoz_loan_accept_policy', { acceptContext: consent });
    setConsents({ ...consents, [consent]: !consents[consent] });
  };

  const submit = ({ fault, loanAmount, logsOffline, send, toSuccessText, name }: Submission) => {
    if (fault) {
      showToaster(fault.text, 'LONG', 'TOP', 'ERROR');
      const field = fault.field as Field | undefined;
      if (field) setField(field, values[field], false);
      return;
    }
    // Read at the press and not taken from the render, so that network, token and user are the
    // current ones.
    const auth = getStoreState()?.auth;
    const isOnline = Boolean(auth?.isConnectedToNetwork);
    if (isOnline || logsOffline) {
      log('zozoz_loan_submit', {
        firstName: values.firstName,
        lastName: values.lastName,
        mobileNumber: values.mobileNo,
        pinCode,
        loanAmount,
      });
    }
    if (!isOnline) {
      showToaster('Please check your Internet', 'LONG', 'TOP', 'ERROR');
      return;
    }
    void sendOnce(async () => {
      // The catch stands before the check of `isCreated`: a failed request or an unreadable reply
      // is recorded and gets the general text, while a refusal by the bank passes on its own text
      // and isn't recorded here.
      const outcome = await send(auth?.accessToken ?? '', auth?.userId ?? '')
        .then(readLeadReply)
        .catch((cause) => {
          recordErrorHandler(cause, name);
          throw new Error('Something went wrong !! Unable to submit the details.', { cause });
        });
      if (!outcome.isCreated) throw new Error(outcome.refusal);
      return toSuccessText(outcome.reference);
    });
  };

  // `hasNoBranch` goes by the branch's `state` alone, so it also holds when the lookup has failed
  // or waits for a network.
  return {
    values,
    validities,
    isComplete: areInputsValid(form),
    setField,
    log,
    branch,
    hasNoBranch: pinCode.length === 6 && !isLookingUp && !branch.state,
    consents,
    hasConsents: Object.values(consents).every(Boolean),
    toggleConsent,
    successText,
    isBusy: isLookingUp || isSending,
    isConnected,
    submit,
  };
}

/**
 * Only members whose types don't depend on a form's own fields, so the type made with `never` fits
 * every form.
 */
export type LoanEnquiry = Pick<
  ReturnType<typeof useLoanEnquiry<never>>,
  'consents' | 'toggleConsent' | 'log' | 'isBusy' | 'isConnected' | 'successText'
>;

/** Without a reference from the bank the text still stands. */
export const toSuccessText = (loan: string, reference: string) =>
  `Your enquiry of ${loan} ${reference && `with reference no. ${reference} `}has been created successfully. Bank official will reach out to the customer shortly. Thank You!`;
