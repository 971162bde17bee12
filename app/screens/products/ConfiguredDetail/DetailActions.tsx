import { screenPictures } from "@/common/images/screenPictures";
import type { ConfiguredProductDetail } from "@/net/records/ConfiguredProduct";
import { Footer } from "@/uiKit";

const MAY_BE_SENT = 1;

interface Props {
  product: ConfiguredProductDetail;
  onSend: () => void;
  onReserve: () => void;
}

export function DetailActions({ product, onSend, onReserve }: Props) {
  const isOpen = isOpenForReservations(product);
  // `order` places this button before the wide one. In other footers, the wide button comes first.
  const send = { title: "发给客户", icon: screenPictures.product.sendToInvestor, style: { order: -1 }, onPress: onSend };
  return (
    <Footer
      rightItemInfo={{ title: "帮客户预约", onPress: isOpen ? onReserve : undefined }}
      leftItemInfo={product.advisorShareConfig === MAY_BE_SENT ? [send] : []}
    />
  );
}

/** A missing total means that there is no limit. */
const isOpenForReservations = ({ canReservationStatus, totalReservedAmount, reserveTotalPeople }: ConfiguredProductDetail) =>
  Boolean(canReservationStatus) && totalReservedAmount !== 0 && reserveTotalPeople !== 0;
