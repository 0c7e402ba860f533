/** Whether the signed-in part of the app stands, the only one that outside events open screens in. */
export const signedInRoot = { isMounted: false };
