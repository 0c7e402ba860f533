/** What she switches on and off in the classifieds, by the names that `wish` knows it by. */
export const adClap = (adId: string) => `clap on ad ${adId}`;
export const adStar = (adId: string) => `star of ad ${adId}`;
export const commentClap = (commentId: string) => `clap on ad comment ${commentId}`;
/** Her own comment stands there until she wants it gone. */
export const ownComment = (commentId: string) => `ad comment ${commentId}`;
