/** The cards that draw the platform's records, in one import for the screens. */
export { Insurance } from "./Insurance/Insurance";
