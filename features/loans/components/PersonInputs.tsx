/*
 * Supplies the name, mobile number and pincode inputs that the gold loan and farm loan forms have
 * in common. They keep no values: the `form` is handed on to LoanInput with the id of the field to
 * edit.
 */
import type { SharedField } from '../useLoanEnquiry';
import { LoanInput } from './LoanField';

interface PersonInputsProps {
  /**
   * Read off LoanInput's own parameter for the shared fields, so the two types can't drift apart.
   */
  form: Parameters<typeof LoanInput<SharedField>>[0]['form'];
  lastNameLabel: string;
}

export function NameInputs({ form, lastNameLabel }: PersonInputsProps) {
  return (
    <>
      <LoanInput form={form} id="firstName" label="First Name" placeholder="Enter Firstname" />
      <LoanInput form={form} id="lastName" label={lastNameLabel} placeholder="Enter Lastname" />
      <LoanInput
        form={form}
        id="mobileNo"
        label="Mobile"
        placeholder="Enter Mobile Number"
        kind="digits"
        maxLength={20}
      />
    </>
  );
}

export function PincodeInput({
  form,
  hasNoBranch,
}: Pick<PersonInputsProps, 'form'> & { hasNoBranch: boolean }) {
  return (
    <LoanInput
      form={form}
      id="pinCode"
      label="Pincode"
      placeholder="000000"
      kind="digits"
      maxLength={6}
      note={hasNoBranch ? 'No branch details found' : undefined}
    />
  );
}
