import type { Store } from "@reduxjs/toolkit";
import type { ComponentType, ReactNode } from "react";
import type { ScreenName } from "@/common/screenName";
import type { NavigatorStyle } from "./Navigator";
import type { ScreenProps } from "./ScreenProps";

/** A screen's component. A class may say in `navigatorStyle` how it wants to be framed. */
// Each screen has parameters of its own, which the openers are checked against.
// oxlint-disable-next-line typescript/no-explicit-any
export type ScreenComponent = ComponentType<ScreenProps & any> & { navigatorStyle?: NavigatorStyle };

/** A screen's component, or the way to it while its code hasn't come. */
export interface ScreenCode {
  readonly component?: ScreenComponent;
  readonly onDemand?: { load(): Promise<ScreenComponent>; standIn: StandIn };
}

/** Has the screen's place until its code is there. */
export type StandIn = ComponentType<ScreenProps & { hasFailed: boolean; onRetry: () => void }>;

export interface RegisteredScreen {
  code: ScreenCode;
  store: Store;
  provider: ComponentType<{ store: Store; children: ReactNode }>;
}

export const registry = new Map<ScreenName, RegisteredScreen>();
