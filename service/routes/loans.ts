/*
 * Looks up bank branches by pincode and takes loan leads. A branch is derived from a known place,
 * and both lead routes go through `takeLead`, which turns down a pincode without a branch and
 * numbers the others.
 */
import { deployment } from '@/core/config/deployment';
import type { BranchDetails } from '@/features/loans/types';

import type { Call, Route } from '../frame';
import { places } from '../state/places';

/** The branch of the pincode's own place, or else of its region, which the first three digits name. */
function findBranch(pincode: string): BranchDetails {
  const all = Object.values(places).map(({ address }) => address);
  const place =
    all.find(({ postcode }) => postcode === pincode) ??
    all.find(({ postcode }) => postcode.slice(0, 3) === pincode.slice(0, 3));
  // An empty object and not an error; `takeLead` recognises it by the missing `branchCode`.
  if (!place) return {};
  return {
    state: place.state,
    district: place.district,
    city: place.city,
    branchNameForLead: `${place.city} Main Branch`,
    branchCode: `QB${place.postcode}`,
    branchName: `${place.city.toUpperCase()} MAIN`,
  };
}

/** The bank's own answer, as the loans service hands it on. */
const answer = (result: object) => ({
  DecryptedResponse:
    deployment.leadReplyPrefix +
    JSON.stringify({ SaveResponse: { SaveResult: { SaveResult: result } } }),
});

/**
 * Kept in memory for both kinds of lead, so it starts again from zero with the process.
 */
let enquiries = 0;

function takeLead(pincode: string, loan: string) {
  if (!findBranch(pincode).branchCode) {
    // A turned-down lead is still an ordinary reply, under `Response` and without the prefix that
    // `answer` adds.
    return { Response: JSON.stringify({ Status: `No branch lends at pincode ${pincode}` }) };
  }
  enquiries += 1;
  // The first lead, if `GL`, gets `GL240001`; an `RGC` lead after it gets `RGC240002`, since they
  // share the count.
  const reference = `${loan}${String(240_000 + enquiries)}`;
  return answer({
    IsSuccess: true,
    Message: '',
    ApiObject: { Custom: { FieldID_9: reference }, LeadKey: `L${enquiries}` },
    objectKey: { ItemKey: String(enquiries) },
  });
}

const post = (path: string, body: string[], reply: (call: Call) => unknown): Route => ({
  method: 'POST',
  path: `loans/integrations/api/hdfc/${path}`,
  requires: { body },
  reply,
});

export const loansRoutes: Route[] = [
  {
    method: 'GET',
    path: 'loans/integrations/api/hdfc/lead/branch',
    requires: { query: ['pincode'] },
    reply: ({ query }) => findBranch(query.pincode!),
  },
  post('submitLead', ['formData', 'leadAttributes', 'userId'], ({ body }) =>
    takeLead(String((body.formData as { pincode: string }).pincode), 'GL'),
  ),
  post('submitRGCLead', ['firstName', 'phone', 'pincode', 'remarks', 'userId'], ({ body }) =>
    takeLead(String(body.pincode), 'RGC'),
  ),
];
