/** Samples for the gallery pages of the cards that recommend services. */
export const exampleServices = {
  trust: { id: 1, name: "稳盈季季鑫一号", property: 2, annualReturn: "5.2%", minAmount: 100, currencyUnit: "万元", term: "12个月" },
  insured: { id: 3, name: "安心百万医疗", property: 9, minAmount: 680, productReview: "免健康告知，续保二十年" },
  criticalIllness: {
    productId: 7,
    productName: "康佑一生终身重疾险",
    minPic: "/pictures/product/康佑一生.svg",
    referencePremium: 6800,
    productLightSpot: "120 种重疾多次赔付，轻症豁免后续保费",
  },
  office: {
    id: 9,
    name: "新加坡家族办公室设立",
    defaultPictureAddress: "/pictures/product/新加坡.svg",
    countryStr: "新加坡",
    price: "12万元起",
    productStatus: 1,
    productStatusStr: "办理中",
    materialMarket: 2,
    tags: ["13O/13U 方案", "专属银行开户", "税务筹划", "全家随行签证", "子女入学"],
    productLabelVoList: [{ name: "13O/13U 方案" }, { name: "专属银行开户" }, { name: "税务筹划" }, { name: "全家随行签证" }],
  },
};
