/*
 * Ties the names of the headline, poster and product screens to the parameters they are opened
 * with and to the components that show them. The module declaration merges the parameter types
 * into the app-wide `ScreenParams`, and `defineScreens` receives the components under the same
 * eleven names. A new screen therefore needs an entry in both lists.
 */
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { CommentHeadline, type CommentHeadlineParams } from "./CommentHeadline/CommentHeadline";
import { CopiedOverview, type CopiedOverviewParams } from "./CopiedOverview/CopiedOverview";
import { MorningPaper, type MorningPaperParams } from "./MorningPaper/MorningPaper";
import { OlderProductPicker } from "./OlderProductPicker/OlderProductPicker";
import type { OlderProductPickerParams } from "./OlderProductPicker/OlderProductPickerParams";
import { PaperArticle, type PaperArticleParams } from "./PaperArticle/PaperArticle";
import { InsurancePosters } from "./PosterGallery/InsurancePosters";
import { PosterGallery } from "./PosterGallery/PosterGallery";
import { PosterMaker, type PosterMakerParams } from "./PosterMaker/PosterMaker";
import { ProductPicker } from "./ProductPicker/ProductPicker";
import type { ProductPickerParams } from "./ProductPicker/ProductPickerParams";
import { ReplaceHeadline, type ReplaceHeadlineParams } from "./ReplaceHeadline/ReplaceHeadline";
import { SharePoster, type SharePosterParams } from "./SharePoster/SharePoster";

/**
 * Merges with the interface that the navigation module declares instead of replacing it, so the
 * path must stay the one of that module.
 */
declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.LEADS_HEADLINE]: MorningPaperParams;
    [screenName.LEADS_HEADLINE_REPLACE]: ReplaceHeadlineParams;
    [screenName.LEADS_HEADLINE_COMMENT]: CommentHeadlineParams;
    [screenName.LEADS_HEADLINE_COPY]: CopiedOverviewParams;
    [screenName.LEADS_HEADLINE_ARTICLE_DETAIL]: PaperArticleParams;
    [screenName.LEADS_HEADLINE_SHARE_POSTER]: SharePosterParams;
    /**
     * The empty type means that the poster gallery, like the insurance list below, declares no
     * parameters of its own.
     */
    [screenName.LEADS_POSTER]: {};
    [screenName.LEADS_POSTER_INSURANCE_LIST]: {};
    [screenName.LEADS_POSTER_PRODUCE]: PosterMakerParams;
    /**
     * Easily confused with the next name: this one opens `ProductPicker`, while
     * `LEADS_HEADLINE_ADD_PRODUCT` opens `OlderProductPicker`, and their parameter types differ
     * accordingly.
     */
    [screenName.LEADS_ADD_ALL_PRODUCT]: ProductPickerParams;
    [screenName.LEADS_HEADLINE_ADD_PRODUCT]: OlderProductPickerParams;
  }
}

export const screens = defineScreens<"headline">({
  [screenName.LEADS_HEADLINE]: MorningPaper,
  [screenName.LEADS_HEADLINE_REPLACE]: ReplaceHeadline,
  [screenName.LEADS_HEADLINE_COMMENT]: CommentHeadline,
  [screenName.LEADS_HEADLINE_COPY]: CopiedOverview,
  [screenName.LEADS_HEADLINE_ARTICLE_DETAIL]: PaperArticle,
  [screenName.LEADS_HEADLINE_SHARE_POSTER]: SharePoster,
  [screenName.LEADS_POSTER]: PosterGallery,
  [screenName.LEADS_POSTER_INSURANCE_LIST]: InsurancePosters,
  [screenName.LEADS_POSTER_PRODUCE]: PosterMaker,
  [screenName.LEADS_ADD_ALL_PRODUCT]: ProductPicker,
  [screenName.LEADS_HEADLINE_ADD_PRODUCT]: OlderProductPicker,
});
