import { ActivityCard } from "@/home/cards/Activity/ActivityCard";
import { ActivityNotificationCard } from "@/home/cards/ActivityNotification/ActivityNotificationCard";
import { ADShowCard } from "@/home/cards/ADShow/ADShowCard";
import { CarouselCard } from "@/home/cards/Carousel/CarouselCard";
import { CourseCard } from "@/home/cards/Course/CourseCard";
import { CubeCard } from "@/home/cards/Cube/CubeCard";
import { DiamondZoneCard } from "@/home/cards/DiamondZone/DiamondZoneCard";
import { FeedCard } from "@/home/cards/Feed/FeedCard";
import { FeeOverviewCard } from "@/home/cards/FeeOverview/FeeOverviewCard";
import { GridCard } from "@/home/cards/Grid/GridCard";
import { GroupCard } from "@/home/cards/Group/GroupCard";
import { HeadlineCard } from "@/home/cards/Headline/HeadlineCard";
import { InsuranceFeeOverviewCard } from "@/home/cards/InsuranceFeeOverview/InsuranceFeeOverviewCard";
import { InsuranceServiceCard } from "@/home/cards/InsuranceService/InsuranceServiceCard";
import { InvestmentServiceCard } from "@/home/cards/InvestmentService/InvestmentServiceCard";
import { LiveShowCard } from "@/home/cards/LiveShow/LiveShowCard";
import { MediaCard } from "@/home/cards/Media/MediaCard";
import { NewsCard } from "@/home/cards/News/NewsCard";
import { NotificationCard } from "@/home/cards/Notification/NotificationCard";
import { ProfileCard } from "@/home/cards/Profile/ProfileCard";
import { SearchBarCard } from "@/home/cards/SearchBar/SearchBarCard";
import { ServiceCard } from "@/home/cards/Service/ServiceCard";
import { ServiceGridCard } from "@/home/cards/ServiceGrid/ServiceGridCard";
import { ServiceSearchCard } from "@/home/cards/ServiceSearch/ServiceSearchCard";
import { ShortVideoCard } from "@/home/cards/ShortVideo/ShortVideoCard";
import { SopOverviewCard } from "@/home/cards/SopOverview/SopOverviewCard";
import { TrainCard } from "@/home/cards/Train/TrainCard";
import { TransactionServiceCard } from "@/home/cards/TransactionService/TransactionServiceCard";
import { WealthNewsCard } from "@/home/cards/WealthNews/WealthNewsCard";
import type { ParallaxCardFactory } from "../engine/CardFactory";

/** Each kind of card by its name in the pages' descriptions, in lower case, slips included. */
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

export const getCardFactory = (kind: string) => (Object.hasOwn(factories, kind) ? factories[kind] : undefined);
