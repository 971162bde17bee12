import { type NotedActivity, seedActivities, seedActivityTypes } from "./activities";
import { seedAdvisers, seedNewcomers } from "./advisers";
import { seedArticleCategories, seedArticles, seedWithdrawnArticle } from "./articles";
import { seedAssetPlans, seedSentPlans } from "./assetPlans";
import { seedAttachments } from "./attachments";
import { seedBankCards } from "./bankCards";
import { seedBankDeposits } from "./bankDeposits";
import { seedBanners } from "./banners";
import { calendarOf } from "./calendar";
import { seedChats } from "./chats";
import { seedCommunications } from "./communications";
import { seedConversions, withRegistrationTimes } from "./conversions";
import { seedCourses, seedCourseShelves } from "./courses";
import { seedCustomers } from "./customers";
import { seedCustomerSources } from "./customerSources";
import { seedDepartments } from "./departments";
import { seedDisclosures } from "./disclosures";
import { type Favour, seedEducation, seedOlderEducation } from "./education";
import { seedEducationVisits } from "./educationVisits";
import { seedEnterprises } from "./enterprise";
import { seedExperts } from "./experts";
import { seedFeed, seedFeedBanners, seedFeedCategories, seedFeedShares } from "./feed";
import { seedForwardings } from "./forwardings";
import { seedGeneratedArticles } from "./generatedArticles";
import { seedHeadlines, type PaperChoice } from "./headlines";
import { seedLiveShowCategories, seedLiveShows } from "./liveShows";
import { seedReadReceipts, seedMessages } from "./messages";
import { type HiddenCard, seedOwnerEntries } from "./ownerEntries";
import { seedPlayRecords } from "./playRecords";
import { seedPosterCategories, seedPosters } from "./posters";
import { seedPostCategories, seedPosts, seedPostShares } from "./posts";
import { seedPraises } from "./praises";
import { seedCategories, seedProducts, seedProductsOfOtherForms } from "./products";
import { seedRecentShares } from "./recentShares";
import { seedReminders } from "./reminders";
import { seedReservations } from "./reservations";
import { seedShares, type Share } from "./shares";
import { seedShortVideos, seedVideoProducts } from "./shortVideos";
import { seedSignUps } from "./signUps";
import { seedQuestionTypes, seedSupportDesks } from "./support";
import { seedUnderwritingFiles } from "./underwritingFiles";
import { seedVisitors } from "./visitors";
import { seedVisitorTagCategories, seedVisitorTaggings } from "./visitorTags";
import { seedVisits } from "./visits";
import { seedWealthArticles } from "./wealthArticles";
import { seedWechatArticles } from "./wechatArticles";

/**
 * Returns the sample data of one enterprise, with dates relative to `now`. `selectors/` computes sums, counts and
 * ranks from these records. A new kind of record needs a file of its own and a line here.
 */
export function seed(now = Date.now()) {
  const calendar = calendarOf(now);
  const departments = seedDepartments();
  const advisers = seedAdvisers(calendar);
  const customers = seedCustomers(advisers, calendar);
  const products = seedProducts();
  const laterProducts = seedProductsOfOtherForms();
  const reservations = seedReservations(customers, products, laterProducts, calendar);
  const visitors = seedVisitors();
  const visitorTagCategories = seedVisitorTagCategories();
  const headlines = seedHeadlines(calendar);
  const articles = seedArticles(calendar);
  const activities = seedActivities(calendar);
  const education = seedEducation(calendar);
  const liveShows = seedLiveShows(calendar);
  const shares = seedShares(advisers, visitors, products, headlines, calendar);
  const seededVisits = seedVisits(shares, visitors, calendar);
  const courseShelves = seedCourseShelves();
  const courses = seedCourses(courseShelves, calendar);
  const generatedArticles = seedGeneratedArticles(calendar);
  const platformCourses = education.map(({ courseId, title, time }) => ({ id: courseId, title, time }));
  const feedRecords = { HEADLINE: headlines, ARTICLE: articles, GENE_ARTICLE: generatedArticles, TEACH: platformCourses, LIVE: liveShows };
  const assetPlans = seedAssetPlans();
  const feed = seedFeed(feedRecords, calendar);
  const posts = seedPosts(articles, calendar);
  const wechatArticles = seedWechatArticles(calendar);
  const forwardings = seedForwardings(wechatArticles, advisers, visitors, calendar);
  const wealthArticles = seedWealthArticles(calendar);
  const posters = seedPosters();
  const { ownerContents, storedPages } = forwardings;
  const recent = seedRecentShares(
    { headlines, articles, wealthArticles, products, activities, ownerContents, education, liveShows, assetPlans, feed, posters },
    visitors,
    calendar,
  );
  const allEducation = [...education, ...seedOlderEducation(calendar)];
  const watched = seedEducationVisits(allEducation, { shares, visits: seededVisits }, calendar);
  const allShares = [
    ...shares,
    ...seedFeedShares(feed, education, advisers, calendar),
    ...seedPostShares(posts, advisers, calendar),
    ...forwardings.shares,
    ...recent.shares,
    ...watched.shares,
  ];
  const visits = [...seededVisits, ...forwardings.visits, ...recent.visits, ...watched.visits];
  const conversions = seedConversions(allShares, visits, calendar);

  // Copied, because some records are constants. Changes to them would also appear in the next `seed()`.
  const records = structuredClone({
    enterprises: seedEnterprises(),
    departments,
    advisers: [...advisers, ...seedNewcomers(advisers, calendar)],
    customers: withRegistrationTimes(customers, conversions),
    customerSources: seedCustomerSources(),
    communications: seedCommunications(customers, reservations, calendar),
    bankCards: seedBankCards(customers, calendar),
    bankDeposits: seedBankDeposits(customers),
    attachments: seedAttachments(calendar),
    underwritingFiles: seedUnderwritingFiles(),
    assetPlans,
    sentPlans: seedSentPlans(assetPlans, calendar),
    wealthArticles,
    categories: seedCategories(),
    products: [...products, ...laterProducts],
    disclosures: seedDisclosures(products, calendar),
    banners: seedBanners(products, articles, activities),
    reservations,
    visitorTagCategories,
    visitorTaggings: seedVisitorTaggings(visitorTagCategories),
    visitors: [...visitors, ...recent.visitors],
    shares: allShares,
    /** Shares for the QR codes on pictures that advisers have saved. They are added to `shares` at their first visit. */
    savedPictures: [] as Share[],
    visits,
    praises: seedPraises(advisers, allShares, visits, calendar),
    /** For each adviser, the number of messages about the talent board at their last request. Further messages are news. */
    sentTalentNotices: new Map<number, number>(),
    conversions,
    headlines,
    paperChoices: [] as PaperChoice[],
    /** The ids of shares whose morning paper is shown without its advertisement. */
    sharesWithoutBanner: new Set<string>(),
    ownerEntries: seedOwnerEntries(articles, headlines, calendar),
    hiddenCards: [] as HiddenCard[],
    articleCategories: seedArticleCategories(),
    articles: [...articles, seedWithdrawnArticle(articles, calendar)],
    activityTypes: seedActivityTypes(),
    activities,
    /** The activities that advisers have added to their calendar. */
    notedActivities: [] as NotedActivity[],
    signUps: seedSignUps(customers, activities, calendar),
    education: allEducation,
    favours: [] as Favour[],
    courseShelves,
    courses,
    playRecords: seedPlayRecords(courses),
    shortVideos: seedShortVideos(calendar),
    videoProducts: seedVideoProducts(),
    posterCategories: seedPosterCategories(),
    posters,
    liveShowCategories: seedLiveShowCategories(),
    liveShows,
    generatedArticles,
    feedCategories: seedFeedCategories(),
    feed,
    feedBanners: seedFeedBanners(),
    postCategories: seedPostCategories(),
    posts,
    ownerContents,
    /** The initial HTML pages in the object storage, by their path. */
    storedPages,
    wechatArticles,
    reminders: seedReminders(customers, calendar),
    readReceipts: seedReadReceipts(calendar),
    supportDesks: seedSupportDesks(),
    questionTypes: seedQuestionTypes(),
    messages: seedMessages({ advisers, customers, products, headlines, education, liveShows }, calendar),
    experts: seedExperts(),
    chats: seedChats(calendar),
  });
  return { ...records, highestIds: highestIdsOf(records) };
}

export type State = ReturnType<typeof seed>;

/** Returns the highest id of each kind of record. */
function highestIdsOf(records: object): Map<string, number> {
  const lists = Object.entries(records).filter((entry): entry is [string, { id?: unknown }[]] => Array.isArray(entry[1]));
  return new Map(lists.map(([kind, list]) => [kind, Math.max(0, ...list.map(({ id }) => (typeof id === "number" ? id : 0)))]));
}
