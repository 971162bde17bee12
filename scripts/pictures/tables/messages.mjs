/*
 * Turns a table of reminder kinds into two pictures each, a small solid icon under `notification/`
 * and a large disc under `message/`, so the icon and the colour of a kind are set in one place.
 */
import { disc, solid } from "../kit/icons.mjs";
import { palette } from "../kit/palette.mjs";

const { brand, red, orange, gold, green, teal, violet, pink, grey } = palette;

/** The icon and the colour of each kind of reminder. They are drawn small for lists and large for the message centre. */
const kinds = [
  ["birthday", "birthday-remind", "cake", pink],
  ["contact-me", "consulting", "headset", teal],
  ["cooperate", "cooperate-remind", "handshake", violet],
  ["communication", "customer-communication", "chats-circle", green],
  ["daily", "daily-communication", "calendar-check", brand],
  ["investment-remind", "investment-remind", "bell-ringing", orange],
  ["investment", "investment", "chart-line-up", red],
  ["marketing", "market-activity-remind", "megaphone", pink],
  ["notice", "notice", "speaker-high", brand],
  ["others", "others", "dots-three-circle", grey],
  ["policy", "policy-paper-remind", "shield-check", teal],
  ["reservation", "reservation-remind", "clipboard-text", gold],
  ["product", "service-remind", "package", violet],
  ["change", "invite-customer", "user-switch", green],
  ["expired", "print-order-remind", "hourglass-medium", red],
];

/**
 * Each row gives two entries, and `flatMap` joins them into the flat list of pairs that
 * `Object.fromEntries` needs. The two names may differ: the row for `change` gives
 * `notification/change` at 14 and `message/invite-customer` at 40. Both columns must stay free of
 * repeats, since a later row would silently replace an earlier one.
 */
export const messages = Object.fromEntries(
  kinds.flatMap(([small, large, icon, colour]) => [
    [`notification/${small}`, solid(icon, 14, colour)],
    [`message/${large}`, disc(icon, 40, colour)],
  ]),
);
