import type { wealth as calls } from "@/net/calls/wealth";
import { pictureOf } from "../seed/pictureOf";
import { answersFor } from "./answersFor";

export const wealth = answersFor<typeof calls>({
  selectFortunePageByTagId(_sent, request) {
    const newestFirst = request.state.wealthArticles.toSorted((one, other) => other.time - one.time);
    return request.rows(
      newestFirst.map(({ id, title, summary, channel, hasPicture, time }) => ({
        id,
        title,
        summary,
        channel,
        avatar: hasPicture ? request.picture(pictureOf("article", title)) : "",
        timePublished: time,
        createTime: time,
      })),
    );
  },
});
