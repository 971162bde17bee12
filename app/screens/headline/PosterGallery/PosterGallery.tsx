import { Screen } from "@/uiKit";

/** The enterprise's posters, by category. */
export class PosterGallery extends Screen {}
