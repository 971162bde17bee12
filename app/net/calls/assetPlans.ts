import { returnsList, type Paging, saves, v1 } from "../call";
import type { AssetsPlan, AssetsPlanForm } from "../records/AssetsPlan";
import type { CustomerList } from "../records/Customer";
import type { ByValue, Id } from "../records/Id";

interface SendPlan {
  /** The adviser's `id`. */
  faId: Id;
  /** The customers' `investorId`s. */
  investors: Id[];
  /** The plan's id. */
  assetsTemplateId: Id;
  customerMessage?: string;
}

export const assetPlans = {
  /** Returns the enterprise's base plans for `value` -1. For the adviser's `id`, it returns the adviser's own plans. */
  getAssetsList: returnsList(v1<ByValue & Paging, AssetsPlan[]>("/advisor/assets/assetsList.json")),
  getAssetsDetail: v1<ByValue, AssetsPlan>("/advisor/assets/assetsDetail.json"),
  addAssets: saves(v1<AssetsPlanForm>("/advisor/assets/addAssets.json"), "getAssetsList"),
  updateAssets: saves(v1<AssetsPlanForm & { id: Id }>("/advisor/assets/updateAssets.json"), "getAssetsList", "getAssetsDetail"),
  deleteAssetsDetail: saves(v1<ByValue>("/advisor/assets/deleteAssets.json"), "getAssetsList", "getAssetsDetail"),
  checkPrd: v1<ByValue>("/advisor/assets/checkPrd.json"),
  /** Fails if the adviser may not open the product. */
  checkAssetsPrd: v1<ByValue>("/advisor/checkAssetsPrd.json"),
  sendAssets: saves(v1<SendPlan>("/advisor/assets/sendAssets.json"), "getReservationAssets", "getCustomerInfo"),
  /** Returns the customers to whom a plan can be sent. */
  searchInvested: v1<{ keyWord?: string } & Paging, CustomerList>("/advisor/assets/investorList.json"),
  /** Returns the plans that were sent to a customer. `value` is the customer's `investorId`. */
  getReservationAssets: returnsList(v1<ByValue & { name?: string } & Paging, AssetsPlan[]>("/advisor/assets/reservationAssetsList.json")),
  getReservationAssetsDetail: v1<ByValue, AssetsPlan>("/advisor/assets/reservationAssetsDetail.json"),
};
