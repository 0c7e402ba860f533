/** The one picture of the magazine's sample pages. */
export const samplePicture = 'news/harvesting.png';
