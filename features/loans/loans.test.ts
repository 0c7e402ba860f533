/*
 * Checks how a reply becomes an outcome, which fault the form checks report, and what an error
 * record shows of a lead. No request is sent: replies and form values are built by hand.
 */
import { deployment } from '@/core/config/deployment';

import { findAgriLoanFault, findGoldLoanFault } from './checks';
import { describeLead, readLeadReply } from './requests';
import type { LeadSubmitReply, RgcLead } from './types';

/**
 * Nests the result as deep as `readLeadReply` looks for it and puts the deployment's prefix in
 * front, which has to come off before the rest parses.
 */
const answer = (result: object): LeadSubmitReply => ({
  DecryptedResponse:
    deployment.leadReplyPrefix +
    JSON.stringify({ SaveResponse: { SaveResult: { SaveResult: result } } }),
});
/**
 * Expected wherever the reply brings no reason of its own.
 */
const unexplained = { isCreated: false, refusal: 'Something went wrong!!' };

// In the first row `FieldID_9` is empty and has to be passed over, so 'L7' from `LeadKey` is the
// reference.
test.each<[string, LeadSubmitReply, object]>([
  [
    'the first reference that is there',
    answer({ IsSuccess: true, ApiObject: { Custom: { FieldID_9: '' }, LeadKey: 'L7' } }),
    { isCreated: true, reference: 'L7' },
  ],
  [
    'a refusal in words',
    { Response: '{"Status":"Closed"}' },
    { isCreated: false, refusal: 'Closed' },
  ],
  ['the bank says no', answer({ Message: 'Too far' }), { isCreated: false, refusal: 'Too far' }],
  ['no reason', answer({ IsSuccess: false }), unexplained],
  ['an answer to nothing', {}, unexplained],
])('the reply to an enquiry: %s', (_name, reply, outcome) =>
  expect(readLeadReply(reply)).toEqual(outcome),
);

// With the prefix there twice, one copy is left in front of the JSON and parsing has to fail.
test('only the first mark in front of the answer is taken away', () => {
  const { DecryptedResponse } = answer({ IsSuccess: true });
  const twice = { DecryptedResponse: deployment.leadReplyPrefix + DecryptedResponse };
  expect(() => readLeadReply(twice)).toThrow();
});

// The upper limit itself is still accepted: 35000000 passes and 35000001 does not. A lone '.'
// counts as too little gold.
test.each([
  ['9', '30000', 'Gold weight cannot be less than 10 grams'],
  ['.', '30000', 'Gold weight cannot be less than 10 grams'],
  ['10', '24999.99', 'Loan Amount cannot be less than Rs. 25000'],
  ['10', '35000000', undefined],
  ['10', '35000001', 'Loan Amount cannot be greater than Rs. 3.5 Cr'],
])('%s g of gold for ₹%s: %s', (goldWeight, loanAmountRequired, text) => {
  const values = { mobileNo: '9876543210', goldWeight, loanAmountRequired };
  expect(findGoldLoanFault(values, true, true)?.text).toBe(text);
});

/**
 * An enquiry without a fault; the rows below change just the fields they are about.
 */
const farm = {
  mobileNo: '9876543210',
  age: '40',
  reqLoanAmount: '1',
  totalLandInAcres: '1',
  cultivatedLandInAcres: '1',
};

// The second row has a nine-digit mobile number and an empty age at once, and the mobile number is
// the one reported.
test.each([
  [{}, true, undefined],
  [{ mobileNo: '987654321', age: '' }, true, 'Please enter valid Mobile number !!'],
  [{ reqLoanAmount: '0.5' }, true, 'Please enter valid Required Loan Amount !!'],
  [{ totalLandInAcres: '.' }, true, 'Please enter valid Land holding in acres !!'],
  [{}, false, 'Please accept the privacy policy'],
])('an agri-loan enquiry with %j: %s', (changes, hasConsents, text) =>
  expect(findAgriLoanFault({ ...farm, ...changes }, true, hasConsents)?.text).toBe(text),
);

test('the report of a failed enquiry does not say whose it is', () => {
  // The cast lets a lead with three fields stand in for a whole one.
  const lead = { firstName: 'Sita', phone: '9876543210', leadAmount: '500' } as RgcLead;
  expect(describeLead(lead)).toBe("{'firstName':'***','phone':'***','leadAmount':'500'}");
});
