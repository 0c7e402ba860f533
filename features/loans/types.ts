/** One kind of loan, as the settings list it and the enquiry forms get it. */
export type { LoanTile as HdfcProductConfig } from '@/core/config/settings';

/** An enquiry for a loan against gold. The service reads the keys in this order. */
export interface GoldLoanLead {
  formData: {
    leadAmount: string;
    phone: string;
    email: '';
    lastName: string;
    firstName: string;
    branchCode: string;
    branchName: string;
    pincode: string;
    remarks: {
      weight: string;
      mobileNo: string;
      RequiredIn: string;
      tenure: '';
      purpose: '';
    };
  };
  leadAttributes: { type: 'GL Digital'; name: 'HDFC Gold Loan'; code: '434' };
  userId: string;
}

/** An enquiry for a farm loan. The service reads the keys in this order. */
export interface RgcLead {
  email: '';
  firstName: string;
  lastName: string;
  phone: string;
  age: string;
  pincode: string;
  branchCode: string;
  branchName: string;
  leadAmount: string;
  remarks: {
    landInAcres: string;
    isLandIrrigated: string;
    cropType: string;
    season: string;
    landUnderCultivation: string;
    loanType: string;
  };
  userId: string;
}

/** The bank's branch for a pincode; without any text there is none. */
export interface BranchDetails {
  state?: string;
  district?: string;
  city?: string;
  /** The branch's name as the farmer reads it. */
  branchNameForLead?: string;
  branchCode?: string;
  branchName?: string;
}

/** What became of an enquiry, as texts that hold JSON. */
export interface LeadSubmitReply {
  Response?: string;
  DecryptedResponse?: string;
}
