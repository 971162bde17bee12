import type { FunctionComponent } from "react";

/** Draws nothing, because the app's frame begins below the phone's status bar. */
export const StatusBar: FunctionComponent<{ backgroundColor?: string }> = () => null;
