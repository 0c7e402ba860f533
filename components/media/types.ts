/** Something attached to a post or an ad. */
export interface MediaItem {
  /** Address or path in the media storage; of a YouTube video its id. */
  mediaUrl: string;
  mediaType: 'image' | 'video' | 'youtube';
}
