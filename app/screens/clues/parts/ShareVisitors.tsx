import { SubRecord } from "@/cards/cardLibrary";
import { type api, asArray } from "@/common";
import { visitorTarget } from "@/links/visitorTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { ShareAlarmDetail } from "@/net/records/Alarm";
import { FlatList } from "@/uiKit";

interface Props {
  api: typeof api.getAlarmShareSelfDetail;
  shareId: string;
  /** Whether the adviser has shared it herself. */
  isOwn?: boolean;
  emptyTitle: string;
  renderFooter?: () => React.ReactNode;
  /** Told the share's figures as they are now, with every reply. */
  onFigures: (figures: Omit<ShareAlarmDetail, "shareDetailModels">) => void;
  follow: (target: ScreenToOpen) => void;
}

/** Who has come by a share or a friend's forward. */
export const ShareVisitors = ({ api: call, shareId, isOwn, emptyTitle, renderFooter, onFigures, follow }: Props) => (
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
      <SubRecord data={visitor} isFromRecord={isOwn} onPress={() => follow(visitorTarget({ ...visitor, nickName: visitor.nickname }))} />
    )}
  />
);
