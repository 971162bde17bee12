/*
 * Exports sample headers under captions that tell what each one shows: titles of different
 * lengths, other content in place of a title, and the variants of the items on both sides.
 */
import { image } from "@/common/image";
import { theme } from "@/common/theme";
import { Header } from "./Header";

/**
 * Spread into each sample; `style` goes to the header element, `titleStyle` to its heading.
 */
const blue = { style: { backgroundColor: theme.color.primary }, titleStyle: { color: theme.color.sub } };

/**
 * The two samples with 保存 differ only in `rightState`, without which that text stays disabled.
 */
export default {
  返回和标题: <Header {...blue} title="客户信息" />,
  太长的标题: <Header {...blue} title="稳盈三号私募证券投资基金季度报告" />,
  标题不只是一行文字: (
    <Header {...blue}>
      <span style={{ display: "block", fontSize: 15, lineHeight: "25px" }}>2026年3月8日</span>
      <small style={{ display: "block", fontSize: 12, lineHeight: "20px" }}>回到今天</small>
    </Header>
  ),
  左边的图标有选择生效: <Header {...blue} title="客户" leftIcon={image.investor.switchingClient} leftLabel="客户分类" leftMark />,
  "右边的文字，还不能按": <Header {...blue} title="编辑客户" leftTitle="取消" rightTitle="保存" />,
  "右边的文字，可以按": <Header {...blue} title="编辑客户" leftTitle="取消" rightTitle="保存" rightState />,
  "右边的图标，没有返回": <Header {...blue} title="客户" visibleLeftItem={false} rightIcon={image.icon.add} rightLabel="添加客户" />,
};
