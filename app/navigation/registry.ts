import type { Store } from "@reduxjs/toolkit";
import type { ComponentType, ReactNode } from "react";
import type { ScreenName } from "@/common/screenName";
import type { NavigatorStyle } from "./Navigator";
import type { ScreenProps } from "./ScreenProps";

/** A screen's component with its default style. */
// Each screen has different parameters. `screenToOpen` checks them.
// oxlint-disable-next-line typescript/no-explicit-any
export type ScreenComponent = ComponentType<ScreenProps & any> & { navigatorStyle?: NavigatorStyle };

/** A screen's component. While its code hasn't been loaded, `component` is missing and `onDemand` loads it. */
export interface ScreenCode {
  readonly component?: ScreenComponent;
  readonly onDemand?: { load(): Promise<ScreenComponent>; standIn: StandIn };
}

/** Shown in place of a screen while its code loads. */
export type StandIn = ComponentType<ScreenProps & { hasFailed: boolean; onRetry: () => void }>;

export interface RegisteredScreen {
  code: ScreenCode;
  store: Store;
  provider: ComponentType<{ store: Store; children: ReactNode }>;
}

export const registry = new Map<ScreenName, RegisteredScreen>();
