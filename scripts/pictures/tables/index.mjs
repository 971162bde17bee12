/*
 * Merges the tables into one object as soon as the module is loaded, and stops with an error if
 * two tables claim the same name.
 */
import { account } from "./account.mjs";
import { blank } from "./blank.mjs";
import { college } from "./college.mjs";
import { common } from "./common.mjs";
import { customers } from "./customers.mjs";
import { discovery } from "./discovery.mjs";
import { education } from "./education.mjs";
import { emotions } from "./emotions.mjs";
import { leads } from "./leads.mjs";
import { messages } from "./messages.mjs";
import { screens } from "./screens.mjs";
import { service } from "./service.mjs";
import { studio } from "./studio.mjs";
import { tabs } from "./tabs.mjs";
import { talent } from "./talent.mjs";

const all = [
  common,
  blank,
  tabs,
  messages,
  account,
  customers,
  discovery,
  college,
  service,
  studio,
  leads,
  education,
  talent,
  screens,
  emotions,
];

/** All pictures by their path in `img/`, without the extension. */
export const pictures = {};
for (const table of all) {
  for (const [name, picture] of Object.entries(table)) {
    // Without this check, the later table in `all` would silently replace the earlier picture. It
    // compares tables only: a key repeated inside one table has already collapsed to its last
    // value.
    if (name in pictures) throw new Error(`Two pictures are called ${name}`);
    pictures[name] = picture;
  }
}
