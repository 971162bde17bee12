/*
 * Supplies the parameters for opening each education screen as an example, with variants of a
 * screen named after an `@`. Screens that load their own data get plain ids, while those that
 * expect loaded records get async functions. Requests therefore start only when such an example is
 * called, not when the module is imported.
 */
import { env } from "@/common/env";
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { api } from "@/net/api";

const liveShow = async (id: number) => ({ data: (await api.liveShowDetail({ id })).data! });
const topic = async () => (await api.investorEducationDetail({ id: 170001 })).data!;
/**
 * The id is needed twice: in the address for the page that plays the video, and as `id` for the
 * record behind the overlay.
 */
const video = (id: number) => ({ id, source: { uri: `${env.kro.baseService}/advisor/advShotVideoDetail?id=${id}&isRn=1` } });

export const examples: ScreenExamples<"education"> = {
  "live.show.detail": { id: 180001 },
  "live.show.detail@announced": { id: 180002 },
  "live.show.detail@internal": { id: 180003 },
  "live.show.detail.share.poster": () => liveShow(180001),
  "live.show.detail.share.poster@picture": () => liveShow(180002),
  "education.list.share.poster": async () => {
    // One request serves both the poster and the `course` beside it, so the two belong to the same
    // topic.
    const course = await topic();
    return { data: { poster: course.poster!, title: course.title }, course };
  },
  "education.list.share.poster@series": async () => ({
    data: { poster: (await api.getEducationShareConfig()).data!.sharePosterUrl!, title: "财商Club" },
  }),
  "education.topic.detail": { course: { id: 170001 } },
  "education.media.detail": { course: { id: 170002, type: "VIDEO" } },
  "education.media.detail@audio": { course: { id: 170003, type: "AUDIO" } },
  "education.media.detail.record": { course: { id: 170002 } },
  "education.media.detail.record@nobody": { course: { id: 170101 } },
  "education.media.detail.list": async () => ({ course: await topic() }),
  "short.video.detail": video(260001),
  "short.video.detail@long": video(260002),
};
