import type { ScreenName } from "@/common/screenName";

/**
 * What each screen must be opened with, by screen name. Every area adds its own screens to this
 * interface in its `screens.ts`, so that opening a customer's page without a customer does not compile.
 */
// oxlint-disable-next-line typescript/no-empty-interface
export interface ScreenParams {}

/** The parameters of a screen; one that is not built yet takes any. */
export type ParamsOf<Name extends ScreenName> = Name extends keyof ScreenParams ? ScreenParams[Name] : Record<string, unknown>;
