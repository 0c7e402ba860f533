const idForm = /^[\w-]{11}$/;
const addressForm =
  /^(?:(?:https?:)?\/\/)?(?:m\.|www\.)?(?:youtu\.be\/|youtube(?:-nocookie)?\.com\/(?:embed\/|v\/|watch\?v=|watch\?.+&v=))([\w-]{11})\S*$/;

/** The id of the video that the address of a video page names; undefined for any other text. */
export const getYoutubeVideoId = (address: string): string | undefined =>
  addressForm.exec(address)?.[1];

/** The same for a text that may be the id itself. Nothing else ever reaches the player's page. */
export const readVideoId = (text: string): string | undefined =>
  idForm.test(text) ? text : getYoutubeVideoId(text);

/** The still picture of a video, for where it isn't played; undefined for a text without an id. */
export function getYoutubePicture(text: string): string | undefined {
  const id = readVideoId(text);
  return id && `https://i.ytimg.com/vi/${id}/hqdefault.jpg`;
}
