import { AffairsOrder } from "@/cards/AffairsOrder/AffairsOrder";
import { readReservation } from "@/cards/Appoint/readReservation";
import { ownerRows } from "@/cards/parts/ownerRows";
import { api, enumType, image } from "@/common";
import type { Reservation } from "@/net/records/Reservation";
import { FlatList, HSpaceing, Screen, Setting } from "@/uiKit";

const query = { category: enumType.reservationType.reservationCategory.BUSINESS, status: enumType.invest.statusEnum.SIGNED };
const card = { margin: "0 12px 12px", borderRadius: 8, overflow: "hidden" };

/** The affairs services that the adviser has signed. */
export class SignRecordAffairs extends Screen {
  static override readonly frame = { scrollEnabled: false };

  readonly #drawOrder = ({ item }: { item: Reservation }) => {
    const { customerInfo = {} } = readReservation(item);
    const rows = ownerRows(customerInfo, (number) => this.call(number));
    return (
      <AffairsOrder order={item} style={card}>
        {rows.map((row, index) => (
          <Setting key={row.item.name} {...row} dividerVisible={index + 1 < rows.length} />
        ))}
      </AffairsOrder>
    );
  };

  override renderBody() {
    return (
      <FlatList
        api={api.getMyReservation}
        param={query}
        renderHeader={() => HSpaceing}
        renderItem={this.#drawOrder}
        empty={{ source: image.icon.empty, title: "暂无内容" }}
      />
    );
  }
}
