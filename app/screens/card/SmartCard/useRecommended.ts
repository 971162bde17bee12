import { useEffect, useEffectEvent, useRef, useState } from "react";
import { api, screenName } from "@/common";
import type { SignedIn } from "@/common/User";
import type { ApiResult } from "@/net/call";
import { orSay } from "@/net/orSay";
import type { Id } from "@/net/records/Id";
import type { Screen } from "@/uiKit";
import { readSection, type Recommended } from "./readSection";
import type { ChosenSection } from "./sections";

/** What the page does for its sections. */
export type SectionHost = Pick<Screen, "askServer" | "showModal" | "follow" | "isInFront">;

/** Neither rows nor a failure: still to come. No rows means that nothing is recommended, which a failure doesn't say. */
interface Reading<Item> {
  rows?: readonly Recommended<Item>[];
  failure?: string;
}

/** How many the adviser may choose. */
export const MOST = 3;
const all = { page: 0, pageSize: 150 };

/** The same for all sections: of two whose buttons were pressed while the line is slow, the last one opens its picker. */
const lastPressed = <Item>(read: () => Promise<ApiResult<Recommended<Item>[]>>) => read();

/** A section of the card as it stands, and what the adviser can do with it. */
export function useRecommended<Item>(section: ChosenSection<Item>, context: SignedIn, host: SectionHost) {
  const [{ rows, failure }, setReading] = useState<Reading<Item>>({});
  const turns = useRef({ asked: 0, taken: 0 });
  /** The entries that were deleted here, one after the other. */
  const deleted = useRef<Id[]>([]);

  /** An older reply never replaces a newer one, and a failure no rows that are known to be right. */
  const read = async (keepsRows = false) => {
    const { current } = turns;
    const turn = ++current.asked;
    const before = deleted.current.length;
    const { success, data = [], msg = "" } = await readSection(section, context, all);
    // A reading doesn't bring back what was deleted while it was under way.
    const found = without(data, deleted.current.slice(before));
    if (turn > current.taken && (success || !keepsRows)) {
      current.taken = turn;
      setReading(success ? { rows: found } : { failure: msg });
    }
    return success ? { success, data: found } : { success, msg };
  };
  const readFirst = useEffectEvent(() => void read());
  useEffect(() => readFirst(), []);

  /** After a choice. What shows stays until the reply has come; should that fail, nobody knows any more what is right. */
  const reload = () => void read();

  return {
    rows,
    isLoading: !rows && failure === undefined,
    failure,
    retry: () => void host.askServer(() => read()),
    reload,

    /** What the picker saves replaces all that was there. So it has to begin with just that. */
    add: async () => {
      const chosen = rows?.length === 0 ? rows : (await host.askServer(lastPressed<Item>, () => read(true))).data;
      if (!chosen || !host.isInFront) return;
      host.showModal(screenName.LEADS_ADD_ALL_PRODUCT, {
        type: section.pickerType,
        // The last one saved shows first.
        ids: chosen.map(({ id }) => id).toReversed(),
        maxSelectCount: MOST,
        callback: reload,
      });
    },

    remove: async (ownerEntryId: Id) => {
      const { success, unsaved } = await host.askServer(orSay(api.archiveMarketingProduct, "删除失败"), { ownerEntryId });
      if (unsaved === "maybe") void read(true);
      if (!success) return;
      deleted.current.push(ownerEntryId);
      setReading((reading) => ({ ...reading, rows: reading.rows && without(reading.rows, [ownerEntryId]) }));
    },
  };
}

const without = <Item>(rows: readonly Recommended<Item>[], entries: readonly Id[]) =>
  rows.filter(({ entryId }) => entryId === undefined || !entries.includes(entryId));
