/** The maximum number of photos in one upload. */
export const MAX_PHOTOS = 9;
