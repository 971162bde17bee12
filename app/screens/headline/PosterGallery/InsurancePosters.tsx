import { Screen } from "@/uiKit";

/** The posters about insurance. */
export class InsurancePosters extends Screen {}
