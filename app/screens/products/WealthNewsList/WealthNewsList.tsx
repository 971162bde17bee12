import { Screen } from "@/uiKit";

/** Sample articles on wealth, to read the titles of. */
export class WealthNewsList extends Screen {}
