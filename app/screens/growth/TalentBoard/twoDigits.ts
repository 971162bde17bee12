/** 7 gives "07", 12 stays. */
export const twoDigits = (place: number) => String(place).padStart(2, "0");
