import { Screen } from "@/uiKit";

/** The enterprise's bank deposits: one long picture. */
export class Bank extends Screen {}
