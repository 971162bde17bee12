import { enumType } from "@/common/enumType";
import type { Calendar } from "./calendar";
import type { Customer } from "./customers";
import type { EducationItem } from "./education";
import type { Headline } from "./headlines";
import type { LiveShow } from "./liveShows";
import { pictureOf } from "./pictureOf";
import type { Product } from "./products";

const { MessageType, noticeSource } = enumType;

/** The content that advisers share with customers. */
export interface SharedContent {
  products: Product[];
  headlines: Headline[];
  education: EducationItem[];
  liveShows: LiveShow[];
}

/** Returns reminders of customers who have asked for a consultation, each on another kind of page. One has no picture. */
export function seedConsultations(customers: Customer[], content: SharedContent, calendar: Calendar) {
  return subjectsIn(content).map((subject, index) => {
    const { id, name } = customers[index % customers.length]!;
    return {
      remindType: MessageType.CONSULTING_SERVICE,
      memo: `${name}预约了${subject.objName}咨询服务`,
      time: calendar.daysAgo(index, 10 + index, (index * 17 + 20) % 60),
      params: { investorId: id, investorName: name, ...subject },
      picture: index === 2 ? "" : pictureOf("avatar", name),
    };
  });
}

/** The app shows "预约了", the subject's `objName` and "咨询服务" as one sentence. */
function subjectsIn({ products, headlines, education, liveShows }: SharedContent) {
  // The oldest paper, because the customer asked some days ago.
  const [product, headline, liveShow] = [products[0]!, headlines.at(-1)!, liveShows[0]!];
  return [
    { source: noticeSource.service, objId: product.id, objName: product.name },
    { source: noticeSource.financial, objName: "" },
    ...["TOPIC", "AUDIO", "VIDEO"].map((ieType) => {
      const { id, title } = education.findLast(({ type }) => type === ieType)!;
      return { source: noticeSource.education, objId: id, objName: `《${title}》`, ieType };
    }),
    { source: noticeSource.headline, objId: headline.id, objName: "财经早报" },
    { source: noticeSource.liveShow, objId: liveShow.id, objName: `《${liveShow.title}》` },
  ];
}
