/*
 * Shows file rows with a short name, a name too long for two lines, and no name, which gives "-".
 */
import { image } from "@/common/image";
import { FileRow } from "./FileRow";

const press = () => {};

export default {
  几份文件: (
    <>
      <FileRow icon={image.icon.pdf} name="产品说明书" onPress={press} />
      <FileRow
        icon={image.icon.video}
        name="基金经理解读市场：权益资产的机会与风险，以及四季度的配置思路与操作建议（完整版回放）"
        onPress={press}
      />
      <FileRow icon={image.icon.audio} onPress={press} />
    </>
  ),
};
