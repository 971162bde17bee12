import { useState } from "react";
import { api, screenName } from "@/common";
import type { SignedIn } from "@/common/User";
import type { Id } from "@/net/records/Id";
import { withFallbackMessage } from "@/net/withMessage";
import { useQuery } from "@/screen/useQuery";
import type { Screen } from "@/uiKit";
import { readSection } from "./readSection";
import type { ChosenSection } from "./sections";

/** The methods of the screen that its sections use. */
export type SectionHost = Pick<Screen, "callServer" | "loadCurrentData" | "oneAtATime" | "withLoadingView" | "showModal" | "openTarget">;

/** The maximum number of items in a section. */
export const MAX_ITEMS = 3;
const all = { page: 0, pageSize: 150 };

/** Loads the items of a section. Returns them with functions that add and remove items. */
export function useRecommended<Item>(section: ChosenSection<Item>, context: SignedIn, host: SectionHost) {
  const { data: rows, error, isPending, query } = useQuery(() => readSection(section, context, all));

  /** Returns the ids of the current items. The picker needs them, because its choice replaces all items. */
  const currentIds = async () => (await host.loadCurrentData(query))?.map(({ id }) => id);

  const [remove] = useState(() =>
    host.oneAtATime(async (ownerEntryId: Id) => {
      const { success } = await host.callServer(withFallbackMessage(api.archiveMarketingProduct, "删除失败"), { ownerEntryId });
      if (success) query.setData((shown) => shown.filter(({ entryId }) => entryId !== ownerEntryId));
    }),
  );

  return {
    rows,
    isLoading: isPending,
    failure: error && (error.msg ?? ""),
    retry: () => void host.withLoadingView(query.loadIfNeeded),
    currentIds,

    add: async () => {
      const ids = await currentIds();
      // The picker has the opposite order: the item that was saved last is the first one on the card.
      if (ids)
        host.showModal(screenName.LEADS_ADD_ALL_PRODUCT, { type: section.pickerType, ids: ids.toReversed(), maxSelectCount: MAX_ITEMS });
    },

    remove,
  };
}
