/*
 * Sends loan enquiries, looks up the branch for a pincode, and reads the reply to an enquiry as
 * either created or refused. The requests go through `callLoans`, which records a failure and
 * throws an error with a text from the app's strings. `readLeadReply` isn't called by the
 * requests: they return the raw reply, and reading it is a separate step.
 */
import { deployment } from '@/core/config/deployment';
import { apiEndpoints } from '@/core/endpoints';
import { recordErrorHandler } from '@/core/errors';
import { request, type RequestOptions } from '@/core/requests';
import { appStrings, type StringKey } from '@/core/strings';

import type { BranchDetails, GoldLoanLead, LeadSubmitReply, RgcLead } from './types';

/**
 * Matched by key at any depth, because the replacer of JSON.stringify also visits nested objects:
 * `mobileNo` inside `remarks` is masked too. A new personal field has to be added here, or error
 * records will hold it. Empty values stay as they are, so a record still shows which fields were
 * blank.
 */
const personalFields = ['firstName', 'lastName', 'phone', 'mobileNo', 'email', 'pincode', 'age'];

/** An enquiry as error records may hold it: its shape and amounts, but not whose it is. */
export const describeLead = (payload: GoldLoanLead | RgcLead): string =>
  JSON.stringify(payload, (field, value: unknown) =>
    personalFields.includes(field) && value ? '***' : value,
  ).replaceAll('"', "'");

async function callLoans<Reply>(
  url: string,
  options: RequestOptions,
  context: string,
  failureText: StringKey,
): Promise<Reply> {
  try {
    // Without `await` a rejected promise would leave the function past the `catch`.
    return await request<Reply>(url, options);
  } catch (error) {
    // The original error is recorded with its context; the caller gets the general text, with the
    // original as `cause`.
    recordErrorHandler(error, context);
    throw new Error(appStrings[failureText], { cause: error });
  }
}

interface LeadCall<Lead> {
  payload: Lead;
  accessToken: string;
}

export const hdfcSubmitLeadApi = ({ payload, accessToken }: LeadCall<GoldLoanLead>) =>
  callLoans<LeadSubmitReply>(
    apiEndpoints.hdfcSubmitLeadApiUrl,
    { method: 'POST', accessToken, body: payload, outlivesSignOut: true },
    `hdfcSubmitLeadApi | API: ${apiEndpoints.hdfcSubmitLeadApiUrl} | Payload: ${describeLead(payload)}`,
    'errorfailedtosubmitlead',
  );

export const hdfcRGCLeadSubmitApi = ({ payload, accessToken }: LeadCall<RgcLead>) =>
  callLoans<LeadSubmitReply>(
    apiEndpoints.hdfcRGCLeadSubmitApiUrl,
    { method: 'POST', accessToken, body: payload, outlivesSignOut: true },
    `hdfcRGCLeadSubmitApi | API: ${apiEndpoints.hdfcRGCLeadSubmitApiUrl} | Payload: ${describeLead(payload)}`,
    'errorfailedtorgcsubmitlead',
  );

/**
 * The pincode goes out in the query but is masked in the context for error records.
 */
export const getBranchDetailsBasedOnPincodeApi = ({
  pinCode,
  accessToken,
  signal,
}: {
  pinCode: string;
  accessToken: string;
  signal?: AbortSignal;
}) =>
  callLoans<BranchDetails>(
    apiEndpoints.getBranchDetailsBasedOnPincodeUrl,
    { accessToken, query: { pincode: pinCode }, signal },
    `getBranchDetailsBasedOnPincodeApi | API: ${apiEndpoints.getBranchDetailsBasedOnPincodeUrl}?pincode=***`,
    'errorfailedtogetaddressdetails',
  );

interface SaveResult {
  IsSuccess?: boolean;
  Message?: string;
  ApiObject?: { Custom?: { FieldID_9?: string }; LeadKey?: string };
  objectKey?: { ItemKey?: string };
}

export type LeadOutcome =
  { isCreated: true; reference: string } | { isCreated: false; refusal: string };

/**
 * `||` also replaces an empty text, which `??` would let through as a blank refusal.
 */
const refused = (text: string | undefined): LeadOutcome => ({
  isCreated: false,
  refusal: text || 'Something went wrong!!',
});

/** Throws when the reply's texts hold no JSON. */
export function readLeadReply(reply: LeadSubmitReply | null): LeadOutcome {
  // A filled `Response` is read as a refusal before `DecryptedResponse` is looked at, even if both
  // are there.
  if (reply?.Response) {
    const refusal = JSON.parse(reply.Response) as { Status?: string } | null;
    return refused(refusal?.Status);
  }
  if (!reply?.DecryptedResponse) return refused(undefined);
  // Only the first one: what follows belongs to the answer.
  const answer = JSON.parse(reply.DecryptedResponse.replace(deployment.leadReplyPrefix, '')) as {
    SaveResponse?: { SaveResult?: { SaveResult?: SaveResult } };
  } | null;
  // A parsed null or a missing level ends as undefined here, and so as a refusal with the general
  // text.
  const result = answer?.SaveResponse?.SaveResult?.SaveResult;
  if (!result?.IsSuccess) return refused(result?.Message);
  const { ApiObject, objectKey } = result;
  // The first text that isn't empty wins. An enquiry without any of the three still counts as
  // created, with an empty reference.
  const reference = ApiObject?.Custom?.FieldID_9 || ApiObject?.LeadKey || objectKey?.ItemKey || '';
  return { isCreated: true, reference };
}
