/*
 * Lists the customers returned by `getOnceCustomer`, each with a name and a mobile number.
 */
import { api, image } from "@/common";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen, Setting } from "@/uiKit";
import styles from "./FormerCustomers.module.css";

export class FormerCustomers extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  override renderBody() {
    // A dash replaces a missing or empty name or number, so a row never has a blank side. The
    // empty list shows only its title, without a picture.
    return (
      <FlatList
        api={api.getOnceCustomer}
        renderItem={({ item: { name, mobile } }) => <Setting item={{ name: name || "-", value: <Mobile number={mobile} /> }} />}
        empty={{ source: false, title: "暂无失效客户" }}
      />
    );
  }
}

const Mobile = ({ number }: { number?: string }) => (
  <span className={styles.mobile}>
    <img src={image.icon.phone} alt="手机" />
    {number || "-"}
  </span>
);
