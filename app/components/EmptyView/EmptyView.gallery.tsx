import { image } from "@/common/image";
import { EmptyView } from "./EmptyView";

export default {
  没有记录: <EmptyView source={image.icon.empty} title="暂无预约，点击刷新" style={{ height: 260 }} onPress={() => {}} />,
};
