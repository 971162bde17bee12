import * as react from "react/jsx-dev-runtime";
import { withImageSize } from "./withImageSize";
import { withoutRecords } from "./withoutRecords";

/** The same as `jsx-runtime.ts` for the development build. */
export { Fragment } from "react/jsx-dev-runtime";
export const jsxDEV: typeof react.jsxDEV = (type, props, ...others) =>
  react.jsxDEV(type, withImageSize(type, withoutRecords(type, props as object)), ...others);
