import { Screen } from "@/uiKit";

/** Short articles on wealth, the newest first. */
export class WealthList extends Screen {}
