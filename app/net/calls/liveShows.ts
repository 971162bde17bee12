import { changes, type NoParams, type Paging, returnsList, v2 } from "../call";
import type { Id } from "../records/Id";
import type { LiveShow, LiveShowAttachment } from "../records/LiveShow";

export const liveShows = {
  /** `data` is missing if no show is recommended. */
  recommendLiveShow: v2<NoParams, LiveShow>("lcWeb", "lc.app.live.webLive"),
  /** The category without an id contains all shows. */
  liveShowCategories: returnsList(v2<NoParams, { id?: Id; name: string }[]>("lcWeb", "lc.app.live.kroCategoryList")),
  liveShowList: returnsList(v2<{ kroCategoryId?: Id; title?: string } & Paging, LiveShow[]>("lcWeb", "lc.app.live.webLivePage")),
  liveShowDetail: v2<{ id: Id }, LiveShow>("lcWeb", "lc.app.live.webLiveDetail"),
  liveShowDetailAttachment: returnsList(v2<{ contentId: Id }, LiveShowAttachment[]>("lcWeb", "lc.app.live.attachmentList")),
  liveShowViewRecordAdd: changes(v2<{ kroContentId: Id; advisorId: Id }>("lcWeb", "lc.app.viewrecord.add")),
  /** Takes an id of the marketing centre, like `liveContentGet`. */
  liveContentShareGet: v2<{ id: Id }, LiveShow>("lcWeb", "lc.app.live.share"),
  liveContentGet: v2<{ id: Id }, LiveShow>("lc", "lc.content.get"),
};
