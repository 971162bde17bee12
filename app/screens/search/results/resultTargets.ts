import { enumType, screenName } from "@/common";
import type { SignedIn } from "@/common/User";
import { activityTarget } from "@/links/activityTarget";
import { articleTarget } from "@/links/articleTarget";
import { courseTarget } from "@/links/courseTarget";
import { customerTarget } from "@/links/customerTarget";
import { educationTarget } from "@/links/educationTarget";
import { liveShowTarget } from "@/links/liveShowTarget";
import { productTarget } from "@/links/productTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { ResultKind, Results } from "./Results";

const { service, education, liveshow, activity, customer, news, study } = enumType.globalSearchType;

type Target<Result> = (result: Result, context: SignedIn) => ScreenToOpen | undefined;

/** The functions that return the screen for a result, or undefined if it has no valid id or is a course of an unknown type. */
export const resultTargets: { readonly [Kind in ResultKind]: Target<Results[Kind]> } = {
  [service]: productTarget,
  [education]: (course) => educationTarget(course),
  [liveshow]: ({ id }) => liveShowTarget(id),
  [activity]: activityTarget,
  [customer]: customerTarget,
  [news]: (article, context) => articleTarget(article, context),
  [study]: courseTarget,
  disclosure: (disclosure) => screenToOpen(screenName.STUDIO_DISCLOSURE_SUB_LIST, { disclosure }),
};
