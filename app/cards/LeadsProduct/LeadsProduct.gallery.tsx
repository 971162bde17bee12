/*
 * Shows LeadsProduct without services and with some.
 */
import type { ChosenService } from "@/net/records/ChosenService";
import { exampleServices } from "../RelatedProduct/exampleServices";
import { LeadsProduct } from "./LeadsProduct";

const ignore = () => {};
const { trust, criticalIllness, office } = exampleServices;

/**
 * One service for each realm that LeadsProduct can turn into a section, so that the three kinds
 * can be compared below each other.
 */
const chosen: ChosenService[] = [
  { entry: { realm: "PRODUCT", entity: trust } },
  { entry: { realm: "INS", entity: criticalIllness } },
  { entry: { realm: "LM", entity: office } },
];

export default {
  还没有推荐: <LeadsProduct onAdd={ignore} onShow={ignore} />,
  已选择的服务: <LeadsProduct product={chosen} onAdd={ignore} onShow={ignore} />,
};
