import type { ScreenName } from "@/common/screenName";

/**
 * The parameters of each screen. Every area adds its screens to this interface in its `screens.ts`, so that opening a
 * customer's page without a customer doesn't compile.
 */
export interface ScreenParams {}

/** The parameters of a screen. Screens without an entry in `ScreenParams` accept none. */
export type ParamsOf<Name extends ScreenName> = Name extends keyof ScreenParams ? ScreenParams[Name] : {};
