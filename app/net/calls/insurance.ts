import { type FilePart, getInsurance, type InsuranceReply, returnsList, multipart, type Paging, saves, v4 } from "../call";
import type { Id } from "../records/Id";
import type { InsuranceProduct } from "../records/InsuranceProduct";
import type { InsuranceRates } from "../records/InsuranceRates";
import type { Page } from "../records/Page";
import type { InsuranceReservationFiles, UnderwritingFile } from "../records/UnderwritingFile";
import { reservationCalls } from "./reservations";

interface Tenant {
  entId: number;
}

interface InsuranceQuery extends Tenant, Paging {
  categoryId?: Id;
  productName?: string;
}

interface InsuranceProductRef extends Tenant {
  productId: Id;
}

interface InsuranceReservationRef extends Tenant {
  reservationId: Id;
}

/** `productIds` are joined by "_". */
interface InsuranceProductIds extends Tenant {
  productIds: string;
}

type Comparisons = Record<string, Pick<InsuranceProduct, "productId" | "productName">[]>;

interface Upload extends Tenant {
  moduleName: "product";
}

interface UploadInfo extends Tenant {
  fileAddressVOs: UnderwritingFile[];
}

const uploadPath = "/api/v1/client/insurance/file/upload";
const savePath = "/api/v1/client/insurance/file/save";

export const insurance = {
  /** Returns 1, as a number or a text, if the partner's insurance channel is open. */
  insSupportFerno: getInsurance<Tenant, number | string>("/api/v1/client/insurance/product/tenant/ferno", { channel: false }),
  isAreaOpenIns: getInsurance<Tenant & { insuranceArea: "Hongkong" }, boolean>("api/v1/client/insurance/product/tenant/area/getenabled"),
  productAvailable: getInsurance<InsuranceQuery, Page<InsuranceProduct>>("api/v1/client/insurance/product/tenant/available/page"),
  searchProductAvailable: getInsurance<InsuranceQuery, Page<InsuranceProduct>>("api/v1/client/insurance/product/tenant/available/search"),
  /** Returns the products that are shown without a sign-in. */
  openAvailable: getInsurance<Partial<InsuranceQuery>, Page<InsuranceProduct>>(
    "api/v1/client/insurance/open/product/tenant/available/page",
  ),
  hotInsurance: returnsList(getInsurance<Tenant & Paging, InsuranceProduct[]>("api/v1/client/insurance/product/tenant/hot")),
  getBusinessHomePageIns: returnsList(getInsurance<Tenant, InsuranceProduct[]>("api/v1/client/insurance/open/tenant/hot/pro")),
  getBusinessHomePageInsByIds: returnsList(
    getInsurance<InsuranceProductIds, InsuranceProduct[]>("api/v1/client/insurance/product/tenant/available/include/self/multi"),
  ),
  getInsProductListByIds: returnsList(
    getInsurance<InsuranceProductIds, InsuranceProduct[]>("api/v1/client/insurance/product/tenant/available/multi"),
  ),
  getInsProductDetail: getInsurance<InsuranceProductRef & { onSale: true }, InsuranceProduct>("api/v1/client/insurance/product/detail"),
  getInsProductRate: getInsurance<InsuranceProductRef, InsuranceRates>("api/v1/client/insurance/product/rate/id"),
  /** Returns the products that can be compared with the given one, by group. */
  comparisonAvailableProducts: getInsurance<InsuranceProductRef, Comparisons>("/api/v1/client/insurance/product/comparison/available", {
    channel: false,
  }),
  insReservationInfo: getInsurance<InsuranceReservationRef, InsuranceReservationFiles>("/api/v1/client/insurance/reservation/policy/find", {
    channel: false,
  }),
  /** Accepts the reservation if `state` is true, otherwise rejects it. */
  insReservationHandle: saves(
    v4<InsuranceReservationRef & { state: boolean }>("/api/v1/client/insurance/reservation/state/advisor", {
      dataType: "json",
    }),
    ...reservationCalls,
  ),
  insReservationDelete: saves(v4<InsuranceReservationRef>("/api/v1/client/insurance/reservation/delete"), ...reservationCalls),
  /** Returns the address at which each file is stored, by the file's name. */
  insUploadFile: multipart<[record: Upload, files: FilePart[]], InsuranceReply<Record<string, string>>>(
    {
      routes: [uploadPath],
      pick: ({ entId, moduleName }) => `${uploadPath}?entId=${encodeURIComponent(entId)}&moduleName=${encodeURIComponent(moduleName)}`,
    },
    { base: "insApi", signType: "v4", token: false, record: () => ({}) },
  ),
  insUploadInfo: saves(
    v4<UploadInfo>(
      { routes: [savePath], pick: ({ entId }) => `${savePath}?entId=${encodeURIComponent(entId)}` },
      { dataType: "json", record: ({ fileAddressVOs }) => ({ fileAddressVOs }) },
    ),
    "insReservationInfo",
    ...reservationCalls,
  ),
};
