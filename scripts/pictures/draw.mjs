/**
 * Draws all pictures of the app into `img/`, the icons of the installed app into `public/icons/`, and the pictures of the
 * sandbox into its folder. Run it after a change in this folder, and commit the result. For a deployment with its own theme,
 * pass the theme's colour, in which the themed pictures are drawn:
 *
 *   node scripts/pictures/draw.mjs [colour]
 *
 * The icons are made from Phosphor Icons, the lettering from Noto Sans CJK; `public/licences/` has their terms.
 */
import { mkdirSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { fileURLToPath } from "node:url";
import { Resvg } from "@resvg/resvg-js";
import { appIcons, favicon } from "./tables/appIcons.mjs";
import { pictures } from "./tables/index.mjs";
import { template } from "./tables/template.mjs";
import { themed } from "./tables/themed.mjs";

function write(folder, drawings) {
  const entries = Object.entries(drawings);
  for (const [name, picture] of entries) {
    const file = fileURLToPath(new URL(`../../${folder}/${name}`, import.meta.url));
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, name.endsWith(".png") ? new Resvg(picture).render().asPng() : picture);
  }
  console.log(`${folder}: ${entries.length} pictures`);
}

const withEnding = (drawings) => Object.fromEntries(Object.entries(drawings).map(([name, picture]) => [`${name}.svg`, picture]));
const [themeColour = "#ff5900"] = process.argv.slice(2);

write("img", withEnding({ ...pictures, ...themed(pictures, themeColour) }));
write("sandbox/pictures/template", withEnding(template));
write("public/icons", { "favicon.svg": favicon, ...appIcons });
