/*
 * Turns the status fields of a product into the footer's buttons. An action on the left that isn't
 * allowed is left out, whereas the reservation stays visible and merely loses its handler, which
 * disables it.
 */
import { image } from "@/common";
import type { Product } from "@/net/records/Product";
import { Footer } from "@/uiKit";

interface ProductActionsProps {
  product: Product;
  onReserve: () => void;
  onCopy: () => void;
  onShare: () => void;
}

/** The buttons to reserve and share a product. In the older form, all of them are always available. */
export function ProductActions({ product, onReserve, onCopy, onShare }: ProductActionsProps) {
  const { newTemplate, canReseve, salesMarketingStatus, shareStatus } = product;
  // A product without `newTemplate` counts as older too.
  const isOlder = newTemplate !== 1;
  // `canReseve` may be a boolean or a number such as 1, hence the conversion.
  const isOpen = isOlder || Boolean(canReseve);
  const copy = { title: "营销文案", icon: image.service.detail.marketingCopy, onPress: onCopy };
  const share = { title: "分享", icon: image.icon.shareBlue, onPress: onShare };
  return (
    <Footer
      rightItemInfo={{ title: isOlder ? "预约服务" : "立即预约", onPress: isOpen ? onReserve : undefined }}
      leftItemInfo={[...(isOlder || salesMarketingStatus === 1 ? [copy] : []), ...(isOlder || shareStatus === 1 ? [share] : [])]}
    />
  );
}
