import { AffairsOrder } from "@/cards/AffairsOrder/AffairsOrder";
import { api, enumType } from "@/common";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, HSpaceing, Screen } from "@/uiKit";

export interface AffairsOrdersParams {
  customerId: Id;
}

/** A customer's signed orders of affairs services. */
export class AffairsOrders extends Screen<AffairsOrdersParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  override renderBody() {
    const category = enumType.reservationType.reservationCategory.BUSINESS;
    const status = enumType.invest.statusEnum.SIGNED;
    return (
      <FlatList
        api={api.getMyReservation}
        param={{ customerId: this.props.customerId, category, status }}
        renderHeader={() => HSpaceing}
        renderItem={({ item }) => <AffairsOrder order={item} style={{ padding: "0 12px 12px" }} />}
        empty={{ title: "暂无内容" }}
      />
    );
  }
}
