/** So many photos go up in one go. */
export const MAX_PHOTOS = 9;
