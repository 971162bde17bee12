import { EmptyView } from "./EmptyView";
import { FailureView } from "./FailureView";

export default {
  没有记录: <EmptyView title="暂无预约，点击刷新" style={{ height: 260 }} onPress={() => {}} />,
  没有加载成功: <FailureView msg="Failed to fetch" style={{ height: 320 }} onRetry={() => {}} />,
};
