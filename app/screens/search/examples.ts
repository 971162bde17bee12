import { enumType } from "@/common/enumType";
import type { ScreenExamples } from "@/navigation/ScreenExamples";

const { service, education, customer } = enumType.globalSearchType;

/** Parameters that open the search with the results of one kind. */
const sent = { singleSearch: true, onSubmit: true };

export const examples: ScreenExamples<"search"> = {
  "common.search": { isComponent: true },
  "common.search@services": { ...sent, type: service, queryString: "康" },
  "common.search@disclosures": { searchDisclosure: true, onSubmit: true, queryString: "稳盈" },
  "common.search.list": { ...sent, type: customer, showBackItem: true, queryString: "陈" },
  "common.search.list@education": { ...sent, type: education, showBackItem: true, queryString: "财经" },
};
