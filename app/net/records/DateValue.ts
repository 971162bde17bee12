/** A point in time, as epoch milliseconds or as date text: which of the two differs by service and by enterprise. */
export type DateValue = number | string;
