import { api, screenName } from "@/common";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HSpaceing, Screen, Setting } from "@/uiKit";

export interface AttachmentClassesParams {
  /** The customer's id. */
  id: Id;
}

/** The classes of a customer's attachments, with the number of files in each. */
export class AttachmentClasses extends Screen<AttachmentClassesParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  #openClass(classify: number, title: string): void {
    const param = { objId: this.props.id, classify };
    this.pushModal(screenName.STUDIO_APPOINT_ATTACHMENT, { param, title, api: api.getCustomerAttachmentByClassify });
  }

  override renderBody() {
    return (
      <FlatList
        api={api.getCustomerClassifyAttachment}
        param={{ value: this.props.id }}
        shouldLoadMore={false}
        renderHeader={() => HSpaceing}
        renderItem={({ item: { classify, classifyStr, count }, last }) => (
          <Setting
            type="button"
            item={{ name: classifyStr || "-", value: count || "0" }}
            dividerVisible={!last}
            onPress={() => this.#openClass(classify, classifyStr)}
          />
        )}
        empty={{ title: "暂无附件" }}
      />
    );
  }
}
