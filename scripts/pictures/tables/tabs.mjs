/*
 * Builds two icons of equal size for each tab, an outline in grey and a solid one in the brand
 * colour.
 */
import { line, solid } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

/**
 * Each key becomes part of a file name: `home` gives `tabbar/home-normal` and
 * `tabbar/home-selected`.
 */
const icons = {
  home: "house",
  service: "hand-coins",
  studio: "briefcase",
  investor: "users",
  college: "graduation-cap",
};

/** The icons of each tab, normal and selected. */
export const tabs = Object.fromEntries(
  Object.entries(icons).flatMap(([tab, icon]) => [
    [`tabbar/${tab}-normal`, line(icon, 24, palette.grey)],
    [`tabbar/${tab}-selected`, solid(icon, 24, palette.brand)],
  ]),
);
