import { SubRecord } from "@/cards/cardLibrary";
import { type api, asArray } from "@/common";
import { visitorTarget } from "@/links/visitorTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { ShareAlarmDetail } from "@/net/records/Alarm";
import { FlatList } from "@/uiKit";

interface Props {
  api: typeof api.getAlarmShareSelfDetail;
  shareId: string;
  /** True for the adviser's own share, false for a friend's forward. */
  isOwn?: boolean;
  emptyTitle: string;
  renderFooter?: () => React.ReactNode;
  /** Called with the share's current figures after each successful reply. */
  onFigures: (figures: Omit<ShareAlarmDetail, "shareDetailModels">) => void;
  openTarget: (target: ScreenToOpen) => void;
}

/** Lists the visitors of a share, or of a friend's forward. */
export const ShareVisitors = ({ api: call, shareId, isOwn, emptyTitle, renderFooter, onFigures, openTarget }: Props) => (
  <FlatList
    leads
    api={call}
    param={{ shareId }}
    formatData={(detail) => asArray(detail?.shareDetailModels?.content)}
    endLoading={({ success, param }) => {
      const { shareDetailModels: _rows, ...figures } = param ?? {};
      if (success) onFigures(figures);
    }}
    empty={{ title: emptyTitle }}
    renderFooter={renderFooter}
    renderItem={({ item: visitor }) => (
      <SubRecord
        data={visitor}
        isFromRecord={isOwn}
        onPress={() => openTarget(visitorTarget({ ...visitor, nickName: visitor.nickname }))}
      />
    )}
  />
);
