import { api, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { ApiResult, FormRecord } from "@/net/call";
import type { AffairsMaterial } from "@/net/records/AffairsMaterial";
import { openFile } from "@/screen/openFile";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { materialKind } from "./materialKind";
import styles from "./Materials.module.css";

export interface MaterialsParams {
  /** The parameters from the service's page, which are sent to the platform unchanged. */
  params: FormRecord;
}

/** Returns an empty list if the service has no materials. */
async function loadMaterials(params: FormRecord): Promise<ApiResult<AffairsMaterial[]>> {
  const { data, ...reply } = await api.selectByProductId(params);
  return { ...reply, data: data?.attachmentVoList ?? [] };
}

/** The materials of an affairs service. */
export class Materials extends Screen<MaterialsParams> {
  static override readonly screenOptions: ScreenOptions = { title: "资料" };

  readonly #materials = this.requiredQuery(() => loadMaterials(this.props.params));

  #open({ name, linkUrl }: AffairsMaterial): void {
    const kind = materialKind(name);
    if (kind) openFile({ fileType: kind.fileType, uri: linkUrl, title: name, showShare: true }, this);
    else this.showToast("不支持的格式");
  }

  override renderBody() {
    const { data: materials } = this.#materials;
    if (materials?.length === 0) return this.renderEmpty({ source: image.icon.empty, title: "暂无资料" });
    return materials?.map((material, index) => (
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
