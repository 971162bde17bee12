import { api, image } from "@/common";
import { FlatList, Screen, Setting } from "@/uiKit";

/** Who has left the adviser's book. */
export class FormerCustomers extends Screen {
  constructor(props: FormerCustomers["props"]) {
    super(props);
    this.inital({ scrollEnabled: false });
  }

  override renderBody() {
    return (
      <FlatList
        api={api.getOnceCustomer}
        renderItem={({ item: { name, mobile } }) => (
          <Setting item={{ name: name || "-", value: mobile || "-" }} indicatorLeft={{ visible: true, icon: image.icon.phone }} />
        )}
        empty={{ title: "暂无失效客户" }}
      />
    );
  }
}
