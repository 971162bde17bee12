import type { ScreenName } from "@/common/screenName";
import { allExamples } from "../look/examples";

const { SHARE, SHARES } = process.env;

/** The screen examples that this process tries. */
export const screenNames = (await allExamples())
  .map(({ name }) => name as `${ScreenName}@${string}`)
  .filter((_, index) => index % Number(SHARES) === Number(SHARE));
