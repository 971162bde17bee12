import * as react from "react/jsx-runtime";
import { withImageSize } from "./withImageSize";
import { withoutRecords } from "./withoutRecords";

// The compiler calls these functions for every element in the app, see `jsxImportSource` in vite.config.ts.
export { Fragment } from "react/jsx-runtime";
export const jsx: typeof react.jsx = (type, props, key) => react.jsx(type, withImageSize(type, withoutRecords(type, props as object)), key);
export const jsxs: typeof react.jsxs = (type, props, key) =>
  react.jsxs(type, withImageSize(type, withoutRecords(type, props as object)), key);
