import { api, enumType } from "@/common";
import type { ApiResult } from "@/net/call";
import type { FileRecord } from "@/net/records/FileRecord";
import type { Id } from "@/net/records/Id";
import type { ProductTailField } from "@/net/records/Product";
import { Card, FlatList, Screen, WebView } from "@/uiKit";
import { openProductFile } from "../openProductFile";
import { RaiseAccount } from "../RaiseAccount/RaiseAccount";
import { raiseRows } from "../RaiseAccount/raiseRows";

export interface ProductItemParams {
  item: ProductTailField;
  productId: Id;
  productName?: string;
}

const { ATTACH, PRD_ANNOUNCEMENT, PRD_ACCOUNT } = enumType.productTailType;

const emptyView = { source: false, title: "暂无数据" } as const;

/** Returns an empty text if the product has none for this section. */
async function loadText(section: Parameters<typeof api.getTailLinkDes>[0]): Promise<ApiResult<string>> {
  const reply = await api.getTailLinkDes(section);
  return reply.success ? { ...reply, data: reply.data ?? "" } : reply;
}

/** A section of a classic product: a text, files, or the bank accounts to which customers pay. */
export class ProductItem extends Screen<ProductItemParams> {
  readonly #kind = this.props.item.key;
  readonly #hasFiles = this.#kind === ATTACH.value || this.#kind === PRD_ANNOUNCEMENT.value;
  readonly #text =
    this.#hasFiles || this.#kind === PRD_ACCOUNT.value
      ? undefined
      : this.requiredQuery(() => loadText({ productId: this.props.productId, type: this.#kind }));

  constructor(props: ProductItem["props"]) {
    super(props);
    this.inital({ title: props.item.name ?? "", scrollEnabled: !this.#hasFiles, showWatermark: true });
  }

  #fileRow(file: FileRecord) {
    const onPress = () => openProductFile(file, this, Boolean(file.advisorShareConfig));
    return <Card type="setting" data={{ data: [{ name: file.fileName, onPress }] }} />;
  }

  override renderBody() {
    const { item, productId, productName } = this.props;
    const html = this.#text?.data;
    // In sections with files, `value` is the parameter for loading them.
    const value = Array.isArray(item.value) ? "" : (item.value ?? "");
    switch (this.#kind) {
      case ATTACH.value:
        return (
          <FlatList
            api={api.getProductAttach}
            param={{ productId, type: value }}
            formatData={({ attachList }) => attachList}
            empty={emptyView}
            renderItem={({ item: file }) => this.#fileRow(file)}
          />
        );
      case PRD_ANNOUNCEMENT.value:
        return (
          <FlatList
            api={api.getProductAnnouncement}
            param={{ value }}
            empty={emptyView}
            renderItem={({ item: file }) => this.#fileRow(file)}
          />
        );
      case PRD_ACCOUNT.value:
        return accountsOf(item).map((account, index) => (
          <RaiseAccount key={index} rows={raiseRows(account)} productName={productName} showToast={(text) => this.showToast(text)} />
        ));
      default:
        if (html === "") return this.renderEmpty(emptyView);
        return html !== undefined && <WebView data={{ content: html }} scrollEnabled={false} />;
    }
  }
}

const accountsOf = ({ value }: ProductTailField) => (Array.isArray(value) ? value : []);
