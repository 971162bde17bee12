/** What a build with a theme of its own shows in place of the pictures of the same name. */
export const themed = {
  icon: {
    shareBlue: new URL("../../../img/themes/share-blue.svg", import.meta.url).href,
    check: new URL("../../../img/themes/common/check.svg", import.meta.url).href,
    check_blue: new URL("../../../img/themes/common/check-blue.svg", import.meta.url).href,
    share_message: new URL("../../../img/themes/share/message.svg", import.meta.url).href,
    enterpriseCode: new URL("../../../img/themes/user/enterprise-code.svg", import.meta.url).href,
    calendar: new URL("../../../img/themes/activity/calendar.svg", import.meta.url).href,
    selected: new URL("../../../img/themes/im/selected.svg", import.meta.url).href,
    imUnread: new URL("../../../img/themes/im/unread.svg", import.meta.url).href,
  },
  tabs: {
    home: {
      selected: new URL("../../../img/themes/tabbar/home-selected.svg", import.meta.url).href,
    },
    college: {
      selected: new URL("../../../img/themes/tabbar/college-selected.svg", import.meta.url).href,
    },
    course: {
      selected: new URL("../../../img/themes/tabbar/college-selected.svg", import.meta.url).href,
    },
    investor: {
      selected: new URL("../../../img/themes/tabbar/investor-selected.svg", import.meta.url).href,
    },
    discovery: {
      selected: new URL("../../../img/themes/tabbar/home-selected.svg", import.meta.url).href,
    },
    service: {
      selected: new URL("../../../img/themes/tabbar/service-selected.svg", import.meta.url).href,
    },
  },
  profile: {
    hand: new URL("../../../img/themes/profile/hand.svg", import.meta.url).href,
    lock: new URL("../../../img/themes/profile/lock.svg", import.meta.url).href,
    mail: new URL("../../../img/themes/profile/mail.svg", import.meta.url).href,
    phone: new URL("../../../img/themes/profile/phone.svg", import.meta.url).href,
    team: new URL("../../../img/themes/profile/team.svg", import.meta.url).href,
    vol: new URL("../../../img/themes/profile/volume.svg", import.meta.url).href,
    notification: new URL("../../../img/themes/profile/notification.svg", import.meta.url).href,
  },
  strategy: {
    addCategory: new URL("../../../img/themes/strategy/add-category.svg", import.meta.url).href,
  },
  investor: {
    mobile: new URL("../../../img/themes/investor/mobile.svg", import.meta.url).href,
    triangleBlue: new URL("../../../img/themes/investor/triangle-blue.svg", import.meta.url).href,
    selected: new URL("../../../img/themes/im/selected.svg", import.meta.url).href,
    assets: new URL("../../../img/themes/investor/assets.svg", import.meta.url).href,
    result: new URL("../../../img/themes/investor/result.svg", import.meta.url).href,
    wallet: new URL("../../../img/themes/investor/wallet.svg", import.meta.url).href,
    icChecked: new URL("../../../img/themes/investor/checked.svg", import.meta.url).href,
    relatedMarketClue: new URL("../../../img/themes/investor/market-clue.svg", import.meta.url).href,
  },
  discovery: {
    leads: new URL("../../../img/themes/discovery/leads.svg", import.meta.url).href,
    strategy: new URL("../../../img/themes/discovery/strategy.svg", import.meta.url).href,
  },
  college: {
    assignChecked: new URL("../../../img/themes/common/check.svg", import.meta.url).href,
    detail: {
      triangleblue: new URL("../../../img/themes/investor/triangle-blue.svg", import.meta.url).href,
      triangleBlue: new URL("../../../img/themes/investor/triangle-blue.svg", import.meta.url).href,
    },
    plain: {
      likeDone: new URL("../../../img/themes/college/plain/like-done.svg", import.meta.url).href,
    },
  },
  service: {
    detail: {
      expireTime: new URL("../../../img/themes/product/expire-time.svg", import.meta.url).href,
      repaymentPlan: new URL("../../../img/themes/product/repayment-plan.svg", import.meta.url).href,
      username: new URL("../../../img/themes/product/user-name.svg", import.meta.url).href,
      mobilephone: new URL("../../../img/themes/investor/mobile.svg", import.meta.url).href,
      announce: new URL("../../../img/themes/product/announce.svg", import.meta.url).href,
      reservationMoney: new URL("../../../img/themes/product/reservation-money.svg", import.meta.url).href,
    },
  },
  team: {
    department: new URL("../../../img/themes/team/department.svg", import.meta.url).href,
    productSales: new URL("../../../img/themes/team/product-sales.svg", import.meta.url).href,
    phone: new URL("../../../img/themes/team/phone.svg", import.meta.url).href,
  },
  studio: {
    list_team_icon: new URL("../../../img/themes/profile/team.svg", import.meta.url).href,
    companyIntro: new URL("../../../img/themes/studio/company-introduction.svg", import.meta.url).href,
    avatarPic: new URL("../../../img/themes/studio/avatar-picture.svg", import.meta.url).href,
    mail: new URL("../../../img/themes/profile/mail.svg", import.meta.url).href,
    location: new URL("../../../img/themes/studio/location.svg", import.meta.url).href,
    education: new URL("../../../img/themes/studio/education.svg", import.meta.url).href,
    position: new URL("../../../img/themes/studio/position.svg", import.meta.url).href,
    skill: new URL("../../../img/themes/studio/skill.svg", import.meta.url).href,
    honor: new URL("../../../img/themes/studio/honor.svg", import.meta.url).href,
    assetManagement: new URL("../../../img/themes/studio/asset-management.svg", import.meta.url).href,
    serviceCustomer: new URL("../../../img/themes/studio/service-customer.svg", import.meta.url).href,
    shareSave: new URL("../../../img/themes/studio/share-save.svg", import.meta.url).href,
  },
  login: {
    mobilephone: new URL("../../../img/themes/investor/mobile.svg", import.meta.url).href,
    password: new URL("../../../img/themes/login/password.svg", import.meta.url).href,
    confirm_password: new URL("../../../img/themes/login/confirm-password.svg", import.meta.url).href,
    sms_verification_code: new URL("../../../img/themes/login/sms-code.svg", import.meta.url).href,
    verification_code: new URL("../../../img/themes/login/picture-code.svg", import.meta.url).href,
    check: new URL("../../../img/themes/login/check.svg", import.meta.url).href,
  },
  leads: {
    complete: new URL("../../../img/themes/leads/complete.svg", import.meta.url).href,
    businessCardArrowDown: new URL("../../../img/themes/leads/arrow-down.svg", import.meta.url).href,
    tagAddIcon: new URL("../../../img/themes/leads/tag-add.svg", import.meta.url).href,
    clueIconNext: new URL("../../../img/themes/leads/next.svg", import.meta.url).href,
    listShareIcon: new URL("../../../img/themes/leads/list-share.svg", import.meta.url).href,
    headline: {
      changeModule: new URL("../../../img/themes/leads/headline/change-module.svg", import.meta.url).href,
      productAdd: new URL("../../../img/themes/leads/headline/product-add.svg", import.meta.url).href,
      icCopy: new URL("../../../img/themes/leads/headline/copy.svg", import.meta.url).href,
    },
  },
  education: {
    homeVideo: new URL("../../../img/themes/education/home-video.svg", import.meta.url).href,
    favourSelected: new URL("../../../img/themes/education/favour-selected.svg", import.meta.url).href,
    audioListPlay: new URL("../../../img/themes/education/audio-list-play.svg", import.meta.url).href,
  },
  card: {
    iconNext: new URL("../../../img/themes/workspace/next.svg", import.meta.url).href,
    bgProfile: new URL("../../../img/themes/card/profile/ground.svg", import.meta.url).href,
  },
};
