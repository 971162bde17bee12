/** A point in time, as epoch milliseconds or as text. Which of the two depends on the service and the enterprise. */
export type DateValue = number | string;
