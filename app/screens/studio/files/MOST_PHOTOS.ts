/** So many photos go up in one go. */
export const MOST_PHOTOS = 9;
