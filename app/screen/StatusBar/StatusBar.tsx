import type { FunctionComponent } from "react";

/** Keeps the place of a strip under the phone's status bar, which the app's frame doesn't reach. */
export const StatusBar: FunctionComponent<{ backgroundColor?: string }> = () => null;
