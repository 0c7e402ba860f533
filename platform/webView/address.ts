/** Whether a view may show the address: pages of the web, and the phone's own files on request. */
export const isShowable = (url: string, allowsLocalFile: boolean) =>
  (allowsLocalFile ? /^(https?:\/\/|file:|blob:)/i : /^https?:\/\//i).test(url);
