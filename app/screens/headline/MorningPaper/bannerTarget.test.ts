/*
 * Checks where a banner leads: an address wins over a content id, a first id alone opens a topic,
 * and a second id opens a course within it.
 */
import { expect, it } from "vitest";
import { screenName } from "@/common/screenName";
import type { HeadlineBanner } from "@/net/records/Headline";
import { bannerTarget } from "./bannerTarget";

const { H5SCREEN, EDUCATION_MEDIA_DETAIL, EDUCATION_TOPIC_DETAIL } = screenName;

it.each<[banner: HeadlineBanner, target: object]>([
  [
    { href: "https://site.example/a", contentFirstId: 3 },
    { screen: H5SCREEN, props: { source: { uri: "https://site.example/a" } } },
  ],
  [{ contentFirstId: 3 }, { screen: EDUCATION_TOPIC_DETAIL, props: { course: { id: 3 }, center: true } }],
  [
    { contentFirstId: 3, contentSecondId: 4 },
    { screen: EDUCATION_MEDIA_DETAIL, props: { course: { id: 4, topicId: 3 }, center: true } },
  ],
])("finds the target of %j", (banner, target) => {
  // Ignores additional props, such as the empty `title` of the web page.
  expect(bannerTarget(banner)).toMatchObject(target);
});
