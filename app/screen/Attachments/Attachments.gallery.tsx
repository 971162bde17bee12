import { AttachmentTiles } from "@/components/AttachmentTiles/AttachmentTiles";
import { Screen } from "../Screen";
import { Attachments } from "./Attachments";

/** The number of uploads so far. Every second one fails. */
let uploads = 0;
const upload = async () => {
  await new Promise((resolve) => void setTimeout(resolve, 1500));
  uploads += 1;
  return { success: uploads % 2 === 1 };
};

class Report extends Screen {
  readonly #pictures = new Attachments(this, { maxCount: 4, upload });

  override renderBody() {
    return <AttachmentTiles {...this.#pictures.tiles} />;
  }
}

export default {
  "最多4张，每两张有一张上传失败": (
    <div style={{ height: 420 }}>
      <Report title="举报" />
    </div>
  ),
};
