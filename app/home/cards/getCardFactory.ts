/*
 * Finds the factory that builds a card from the name a page's configuration gives it. The table is
 * the only link between the two, so a card that is imported but not entered there can't be found.
 * Plain and parallax factories share the table, and callers get each of them as a parallax
 * factory.
 */
import type { ParallaxCardFactory } from "../engine/CardFactory";
import { ActivityCard } from "./Activity/ActivityCard";
import { ActivityNotificationCard } from "./ActivityNotification/ActivityNotificationCard";
import { ADShowCard } from "./ADShow/ADShowCard";
import { CarouselCard } from "./Carousel/CarouselCard";
import { CourseCard } from "./Course/CourseCard";
import { CubeCard } from "./Cube/CubeCard";
import { DiamondZoneCard } from "./DiamondZone/DiamondZoneCard";
import { FeedCard } from "./Feed/FeedCard";
import { FeeOverviewCard } from "./FeeOverview/FeeOverviewCard";
import { GridCard } from "./Grid/GridCard";
import { GroupCard } from "./Group/GroupCard";
import { HeadlineCard } from "./Headline/HeadlineCard";
import { InsuranceFeeOverviewCard } from "./InsuranceFeeOverview/InsuranceFeeOverviewCard";
import { InsuranceServiceCard } from "./InsuranceService/InsuranceServiceCard";
import { InvestmentServiceCard } from "./InvestmentService/InvestmentServiceCard";
import { LiveShowCard } from "./LiveShow/LiveShowCard";
import { MediaCard } from "./Media/MediaCard";
import { NewsCard } from "./News/NewsCard";
import { NotificationCard } from "./Notification/NotificationCard";
import { ProfileCard } from "./Profile/ProfileCard";
import { SearchBarCard } from "./SearchBar/SearchBarCard";
import { ServiceCard } from "./Service/ServiceCard";
import { ServiceGridCard } from "./ServiceGrid/ServiceGridCard";
import { ServiceSearchCard } from "./ServiceSearch/ServiceSearchCard";
import { ShortVideoCard } from "./ShortVideo/ShortVideoCard";
import { SopOverviewCard } from "./SopOverview/SopOverviewCard";
import { TrainCard } from "./Train/TrainCard";
import { TransactionServiceCard } from "./TransactionService/TransactionServiceCard";
import { WealthNewsCard } from "./WealthNews/WealthNewsCard";

/** The cards by their names in the pages' configuration, in lower case. "activitynotifcation" is misspelt there, too. */
const factories: Readonly<Record<string, ParallaxCardFactory>> = {
  searchbar: SearchBarCard,
  servicesearch: ServiceSearchCard,
  profile: ProfileCard,
  feed: FeedCard,
  train: TrainCard,
  carousel: CarouselCard,
  diamondzone: DiamondZoneCard,
  grid: GridCard,
  cube: CubeCard,
  adshow: ADShowCard,
  activitynotifcation: ActivityNotificationCard,
  headline: HeadlineCard,
  shortvideo: ShortVideoCard,
  liveshow: LiveShowCard,
  media: MediaCard,
  activity: ActivityCard,
  news: NewsCard,
  group: GroupCard,
  feeoverview: FeeOverviewCard,
  insurancefeeoverview: InsuranceFeeOverviewCard,
  sopoverview: SopOverviewCard,
  notification: NotificationCard,
  servicegrid: ServiceGridCard,
  investmentservice: InvestmentServiceCard,
  insuranceservice: InsuranceServiceCard,
  transactionservice: TransactionServiceCard,
  wealthnews: WealthNewsCard,
  service: ServiceCard,
  course: CourseCard,
};

/**
 * Takes the name exactly as given and doesn't change its case: "wealthnews" finds its card, but
 * "WealthNews" finds none. The caller therefore has to convert the name to lower case first, and
 * has to cope with undefined.
 */
export function getCardFactory(kind: string): ParallaxCardFactory | undefined {
  // The check covers own keys only. A plain lookup of a name such as "constructor" would return a
  // function inherited from Object.prototype, which would then pass for a factory.
  if (Object.hasOwn(factories, kind)) return factories[kind];
  // An unknown name is no error: it leaves a warning in the console and returns undefined, so one
  // unlisted card doesn't by itself throw while a page is being built.
  console.warn(`A page contains the card "${kind}", which isn't listed in getCardFactory.ts.`);
  return undefined;
}
