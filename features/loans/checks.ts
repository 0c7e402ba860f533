import { readMobileNumber } from '@/features/account';

/** What the forms ask of an entry before an enquiry is sent, in the order in which it is told. */
interface Check<Field extends string> {
  field?: Field;
  isWrong: boolean;
  text: string;
}

/** What is no number at all, like ".", lies within no limits. */
const isOutside = (text: string, lowest: number, highest = Infinity): boolean => {
  const value = Number.parseFloat(text);
  return !(value >= lowest && value <= highest);
};

type Values<Field extends string> = Record<Field, string>;

const mobileNumber = ({ mobileNo }: Values<'mobileNo'>) => ({
  isWrong: !readMobileNumber(mobileNo),
  text: 'Please enter valid Mobile number !!',
});

const completeness = (isComplete: boolean) => ({
  isWrong: !isComplete,
  text: 'Please enter all the mandatory fields !!',
});

const consents = (areGiven: boolean) => ({
  isWrong: !areGiven,
  text: 'Please accept the privacy policy',
});

const findFirst = <Field extends string>(checks: Check<Field>[]) =>
  checks.find(({ isWrong }) => isWrong);

export type GoldLimitField = 'goldWeight' | 'loanAmountRequired';

/** The first thing that keeps a gold-loan enquiry from being sent. */
export const findGoldLoanFault = (
  values: Values<'mobileNo' | GoldLimitField>,
  isComplete: boolean,
  hasConsents: boolean,
) =>
  findFirst<GoldLimitField>([
    mobileNumber(values),
    completeness(isComplete),
    {
      field: 'goldWeight',
      isWrong: isOutside(values.goldWeight, 10),
      text: 'Gold weight cannot be less than 10 grams',
    },
    {
      field: 'loanAmountRequired',
      isWrong: isOutside(values.loanAmountRequired, 25_000),
      text: 'Loan Amount cannot be less than Rs. 25000',
    },
    {
      field: 'loanAmountRequired',
      isWrong: isOutside(values.loanAmountRequired, 0, 35_000_000),
      text: 'Loan Amount cannot be greater than Rs. 3.5 Cr',
    },
    consents(hasConsents),
  ]);

/** The first thing that keeps an agri-loan enquiry from being sent. */
export const findAgriLoanFault = (
  values: Values<
    'mobileNo' | 'age' | 'reqLoanAmount' | 'totalLandInAcres' | 'cultivatedLandInAcres'
  >,
  isComplete: boolean,
  hasConsents: boolean,
) =>
  findFirst<never>([
    mobileNumber(values),
    completeness(isComplete),
    { isWrong: isOutside(values.age, 0, 99), text: 'Please enter valid Age !!' },
    {
      isWrong: isOutside(values.reqLoanAmount, 1),
      text: 'Please enter valid Required Loan Amount !!',
    },
    {
      isWrong: isOutside(values.totalLandInAcres, 1),
      text: 'Please enter valid Land holding in acres !!',
    },
    {
      isWrong: isOutside(values.cultivatedLandInAcres, 1),
      text: 'Please enter valid Land Under cultivation !!',
    },
    consents(hasConsents),
  ]);
