/**
 * Values fixed when the app is built. Each comes from a build setting; the defaults are made up and
 * fit the local service, so that a fresh checkout runs.
 *
 * `process.env.EXPO_PUBLIC_…` must be written out in full: the bundler replaces the whole expression.
 */

const withSlash = (address: string) => (address.endsWith('/') ? address : `${address}/`);
const withoutSlash = (address: string) => address.replace(/\/+$/, '');

/** "self" means the address that the browser build itself was loaded from. */
function resolveServiceAddress(setting: string | undefined): string {
  if (setting === 'self') {
    return typeof window !== 'undefined' && window.location?.origin
      ? window.location.origin
      : 'http://localhost:8787';
  }
  return setting || 'http://localhost:8787';
}

const serviceAddress = withSlash(resolveServiceAddress(process.env.EXPO_PUBLIC_API_BASE_URL));

export const deployment = {
  /** Base address of the REST service, ending in "/". */
  liveApiBaseUrl: serviceAddress,
  /** Base address of the loans web service, without a closing "/". */
  loansBaseUrl: withoutSlash(process.env.EXPO_PUBLIC_LOANS_BASE_URL || `${serviceAddress}loans`),
  /** Stands in front of the bank's answer to an enquiry. */
  leadReplyPrefix: process.env.EXPO_PUBLIC_LEAD_REPLY_PREFIX || '1029384756473829',
  /** Sites of the bank and of the central bank's complaints office, without a closing "/". */
  bankWebsiteUrl: withoutSlash(
    process.env.EXPO_PUBLIC_BANK_WEBSITE_URL || 'https://www.bank.example',
  ),
  bankAccountSiteUrl: withoutSlash(
    process.env.EXPO_PUBLIC_BANK_ACCOUNT_SITE_URL || 'https://accounts.bank.example',
  ),
  complaintsPortalUrl: withoutSlash(
    process.env.EXPO_PUBLIC_COMPLAINTS_PORTAL_URL || 'https://complaints.centralbank.example',
  ),
  agriLoanPageUrl:
    process.env.EXPO_PUBLIC_AGRI_LOAN_PAGE_URL || 'https://www.bank.example/agri-loan',
  bankGrievanceNumber: process.env.EXPO_PUBLIC_BANK_GRIEVANCE_NUMBER || '1800 000 0000',
  /** The registered name of this app's maker, as consents to the bank name it. */
  companyName: process.env.EXPO_PUBLIC_COMPANY_NAME || 'Quorvia Private Limited',
  textToSpeechBaseUrl: withoutSlash(
    process.env.EXPO_PUBLIC_TTS_BASE_URL || `${serviceAddress}text-to-speech`,
  ),
  /** Sent as the header `apiKey` by the calls that carry no token. */
  liveApiKey: process.env.EXPO_PUBLIC_API_KEY || '5C0FFEE0-1234-4ABC-8DEF-0123456789AB',
  liveAppVersion: '8.0.14',

  moEngageAppKey: process.env.EXPO_PUBLIC_MOENGAGE_APP_KEY || 'LOCALMOENGAGEAPPKEY00000',
  liveUXCamApiKey: process.env.EXPO_PUBLIC_UXCAM_API_KEY || 'localuxcamkey00',
  googleApiKey: process.env.EXPO_PUBLIC_GOOGLE_API_KEY || 'LocalGoogleApiKey0000000000000000000000',

  /** Texts from which the key and the initialisation vector of the OTP request are cut. */
  secretKey: process.env.EXPO_PUBLIC_SECRET_KEY || 'LocalSecretKeyForTheOtpRequest00',
  saltKey: process.env.EXPO_PUBLIC_SALT_KEY || 'LocalSaltText000',
  ivKey: process.env.EXPO_PUBLIC_IV_KEY || 'LocalIvText00000',
  /** Sent in place of an OTP by the timed sign-in without one. */
  temporaryLoginCode: process.env.EXPO_PUBLIC_TEMPORARY_LOGIN_CODE || 'LocalCode0',

  storeBaseUrl: withSlash(process.env.EXPO_PUBLIC_STORE_BASE_URL || `${serviceAddress}store`),
  checkoutStoreBaseUrl: withSlash(
    process.env.EXPO_PUBLIC_CHECKOUT_STORE_BASE_URL || `${serviceAddress}checkout-store`,
  ),
  /** The short links by which farmers share things. The store's host and theirs open the app. */
  shortLinksUrl: withSlash(process.env.EXPO_PUBLIC_SHORT_LINKS_URL || `${serviceAddress}share`),
  mediaBaseUrl: withSlash(process.env.EXPO_PUBLIC_MEDIA_BASE_URL || `${serviceAddress}media`),
  /** Query that the media store asks of every reader; it is a secret of the deployment. */
  sasToken:
    process.env.EXPO_PUBLIC_MEDIA_ACCESS_QUERY ||
    '?sv=2022-11-02&ss=b&srt=o&sp=r&se=2030-01-01&st=2024-01-01&spr=https&sig=bG9jYWwtbWVkaWEtc2lnbmF0dXJlLTAwMDAwMDAwMDA%3D',
  /** Pictures from above for the plot map: tiles with {z}, {x} and {y}, and whom to name for them. */
  satelliteTilesUrl:
    process.env.EXPO_PUBLIC_SATELLITE_TILES_URL || `${serviceAddress}satellite/{z}/{x}/{y}.png`,
  satelliteAttribution: process.env.EXPO_PUBLIC_SATELLITE_ATTRIBUTION || '',
  playStoreUrl:
    process.env.EXPO_PUBLIC_PLAY_STORE_URL ||
    'https://play.google.com/store/apps/details?id=com.quorvia.nativeapp',
  supportCallNumber: process.env.EXPO_PUBLIC_SUPPORT_CALL_NUMBER || '180000000000',
  whatsAppMobileNumber: Number(process.env.EXPO_PUBLIC_WHATSAPP_NUMBER || '9000000000'),
} as const;
