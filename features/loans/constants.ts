/*
 * Gathers the loan screens' fixed texts, the choices for when a loan is needed, and the addresses
 * of the pages they open. The addresses are put together from the deployment's base URLs when the
 * module loads.
 */
import { deployment } from '@/core/config/deployment';

const { bankWebsiteUrl, bankAccountSiteUrl, complaintsPortalUrl } = deployment;
const goldLoanPage = `${bankWebsiteUrl}/personal/borrow/loan-against-assets/gold-loan`;

/* The bank words these itself, in English only. */
export const ACCOUNT_OPENING = 'Accounts';
export const OPEN_ACCOUNT_MSG = 'Open your Account now';
export const LOANS_HEADER = 'Loans';
export const TOASTER_MSG = 'You are being redirected to HDFC bank webpage';

/**
 * The form holds the `id`, while the gold loan lead sends the `title`: 'Within2days' goes out as
 * 'Within 2 days'. The gold loan form starts with 'immediate', so that id has to stay in the list.
 */
export const requireLoanOptions = [
  { id: 'immediate', title: 'Immediate' },
  { id: 'Within2days', title: 'Within 2 days' },
  { id: 'Within7days', title: 'Within 7 days' },
  { id: 'Within15days', title: 'Within 15 days' },
] as const;

/** Where a savings account is opened. `uuid` lets the bank's record and our event be matched. */
export const HDFCURL = (uuid: string) =>
  `${bankAccountSiteUrl}/vivid/S_account_newuiux?channelsource=QUORVIA&LGCode=${uuid}#SA_Landing`;
export const HDFCKNOWMOREURL = bankWebsiteUrl;
export const PRODUCT_FEATURE_URL = goldLoanPage;
export const FEES_CHARGES_URL = `${goldLoanPage}/fees-and-charges`;
export const NODAL_OFFICERS_URL = `${bankWebsiteUrl}/personal/useful-links/our-corporate-commitment/nodal-officers`;
export const SACHET_URL = `${complaintsPortalUrl}/Complaints/Add`;
export const PRODUCT_FEATURE_AGRI_LOAN_URL = deployment.agriLoanPageUrl;
