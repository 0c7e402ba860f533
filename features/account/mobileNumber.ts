/**
 * The ten digits of a mobile number as people write and copy it: "+91 98765 43210", "098765-43210". Nothing
 * while it isn't whole.
 */
export const readMobileNumber = (text: string): string | undefined =>
  /^0*(?:91)?0*([1-9]\d{9})$/.exec(text.replace(/\D/g, ''))?.[1];
