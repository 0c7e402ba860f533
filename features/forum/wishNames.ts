/** What she switches on and off in the forum, by the names that `wish` knows it by. */
export const clapOn = (id: string) => `clap on ${id}`;
/** Her own comment stands there until she wants it gone. */
export const ownComment = (commentId: string) => `comment ${commentId}`;
