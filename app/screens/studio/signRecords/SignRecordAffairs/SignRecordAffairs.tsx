/*
 * Feeds the adviser's reservations, narrowed by a fixed query to signed affairs orders, into a
 * list. Each item becomes an order card whose customer rows can call the customer's number.
 */
import { AffairsOrder } from "@/cards/AffairsOrder/AffairsOrder";
import { readReservation } from "@/cards/Appoint/readReservation";
import { ownerRows } from "@/cards/parts/ownerRows";
import { api, enumType } from "@/common";
import type { Reservation } from "@/net/records/Reservation";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HSpaceing, Screen } from "@/uiKit";

const query = { category: enumType.reservationType.reservationCategory.BUSINESS, status: enumType.invest.statusEnum.SIGNED };

/** Lists the adviser's signed affairs orders. */
export class SignRecordAffairs extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #renderOrder = ({ item }: { item: Reservation }) => {
    // `customerInfo` may arrive as text, so it is read through `readReservation`; the default
    // stands in when that yields none. Text that isn't JSON ends up as "-" in both rows.
    const { customerInfo = {} } = readReservation(item);
    const rows = ownerRows(customerInfo, (number) => this.call(number));
    return <AffairsOrder order={item} rows={rows} style={{ padding: "0 12px 12px" }} />;
  };

  override renderBody() {
    return (
      <FlatList
        api={api.getMyReservation}
        param={query}
        renderHeader={() => HSpaceing}
        renderItem={this.#renderOrder}
        empty={{ title: "暂无内容" }}
      />
    );
  }
}
