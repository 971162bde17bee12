import { api, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { ApiResult, FormRecord } from "@/net/call";
import type { AffairsMaterial } from "@/net/records/AffairsMaterial";
import { openFile } from "@/screen/openFile";
import { Screen } from "@/uiKit";
import { materialKind } from "./materialKind";
import styles from "./Materials.module.css";

export interface MaterialsParams {
  /** What the service's page asks for, handed on as it is. */
  params: FormRecord;
}

/** None where the service has nothing to read. */
async function materialsFor(params: FormRecord): Promise<ApiResult<AffairsMaterial[]>> {
  const { data, ...reply } = await api.selectByProductId(params);
  return { ...reply, data: data?.attachmentVoList ?? [] };
}

/** The materials of an affairs service. */
export class Materials extends Screen<MaterialsParams, { attachmentVoList?: AffairsMaterial[] }> {
  static override readonly frame = { title: "资料" };

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
  }

  async #load(): Promise<void> {
    const { data: attachmentVoList } = await this.untilLoaded(materialsFor, this.props.params);
    this.setState({ attachmentVoList });
  }

  #open({ name, linkUrl }: AffairsMaterial): void {
    const kind = materialKind(name);
    if (kind) openFile({ fileType: kind.fileType, uri: linkUrl, title: name, showShare: true }, this);
    else this.showToast("不支持的格式");
  }

  override renderBody() {
    const { attachmentVoList } = this.state;
    if (attachmentVoList?.length === 0) return this.renderEmpty({ title: "暂无资料" });
    return attachmentVoList?.map((material, index) => (
      <div key={index} className={styles.row}>
        <img src={materialKind(material.name)?.icon ?? image.service.transaction.picture} alt="" />
        <span data-lines={1}>{material.name || "-"}</span>
        <BaseTouchable aria-label={`查看${material.name ?? ""}`} onPress={() => this.#open(material)}>
          查看
        </BaseTouchable>
      </div>
    ));
  }
}
