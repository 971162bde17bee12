import type { Ref } from "react";
import { Card } from "@/cards/cardLibrary";
import { api } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { activityTarget } from "@/links/activityTarget";
import { FlatList, type Screen } from "@/uiKit";

interface Props {
  ref?: Ref<FlatListHandle>;
  /** The screen that contains the list. It opens the activities. */
  screen: Screen;
  /** Lists all activities if it is missing. */
  query?: { typeId?: number; name?: string };
}

/** A list of activities. Highlights the text that was searched for in their names. */
export function ActivityRows({ ref, screen, query = {} }: Props) {
  const { name: keyWord } = query;
  const open = (activity: { no: string }) => screen.openTarget(activityTarget(activity, screen.signedIn));
  return (
    <FlatList
      ref={ref}
      api={api.getActivityList}
      param={query}
      isSearch={keyWord !== undefined}
      scrollToTop={keyWord !== undefined}
      renderItem={({ item, index, last }) => (
        <Card data={{ ...item, keyWord }} style={{ margin: `${index === 0 ? 14 : 12}px 14px ${last ? 14 : 0}px` }} onPress={open} />
      )}
      empty={{ title: "暂无内容" }}
    />
  );
}
