import { picture } from "./picture";

/** Orange pictures. If the setting `theme.apply` is true, they replace the pictures of `image` with the same names. */
export const themed = {
  icon: {
    shareBlue: picture("themes/share-blue"),
    check: picture("themes/common/check"),
    check_blue: picture("themes/common/check-blue"),
    share_message: picture("themes/share/message"),
    enterpriseCode: picture("themes/user/enterprise-code"),
    calendar: picture("themes/activity/calendar"),
    selected: picture("themes/im/selected"),
    imUnread: picture("themes/im/unread"),
  },
  tabs: {
    home: {
      selected: picture("themes/tabbar/home-selected"),
    },
    college: {
      selected: picture("themes/tabbar/college-selected"),
    },
    course: {
      selected: picture("themes/tabbar/college-selected"),
    },
    investor: {
      selected: picture("themes/tabbar/investor-selected"),
    },
    discovery: {
      selected: picture("themes/tabbar/home-selected"),
    },
    service: {
      selected: picture("themes/tabbar/service-selected"),
    },
  },
  profile: {
    hand: picture("themes/profile/hand"),
    lock: picture("themes/profile/lock"),
    mail: picture("themes/profile/mail"),
    phone: picture("themes/profile/phone"),
    team: picture("themes/profile/team"),
    vol: picture("themes/profile/version"),
    notification: picture("themes/profile/notification"),
  },
  strategy: {
    addCategory: picture("themes/strategy/add-category"),
  },
  investor: {
    mobile: picture("themes/investor/mobile"),
    triangleBlue: picture("themes/investor/triangle-blue"),
    selected: picture("themes/im/selected"),
    assets: picture("themes/investor/assets"),
    result: picture("themes/investor/result"),
    wallet: picture("themes/investor/wallet"),
    icChecked: picture("themes/investor/checked"),
    relatedMarketClue: picture("themes/investor/market-clue"),
  },
  discovery: {
    leads: picture("themes/discovery/leads"),
    strategy: picture("themes/discovery/strategy"),
  },
  college: {
    assignChecked: picture("themes/common/check"),
    detail: {
      triangleblue: picture("themes/investor/triangle-blue"),
      triangleBlue: picture("themes/investor/triangle-blue"),
    },
    plain: {
      likeDone: picture("themes/college/plain/like-done"),
    },
  },
  service: {
    detail: {
      expireTime: picture("themes/product/expire-time"),
      repaymentPlan: picture("themes/product/repayment-plan"),
      username: picture("themes/product/user-name"),
      mobilephone: picture("themes/investor/mobile"),
      announce: picture("themes/product/announce"),
      reservationMoney: picture("themes/product/reservation-money"),
    },
  },
  team: {
    department: picture("themes/team/department"),
    productSales: picture("themes/team/product-sales"),
    phone: picture("themes/team/phone"),
  },
  studio: {
    list_team_icon: picture("themes/profile/team"),
    companyIntro: picture("themes/studio/company-introduction"),
    avatarPic: picture("themes/studio/avatar-picture"),
    mail: picture("themes/profile/mail"),
    location: picture("themes/studio/location"),
    education: picture("themes/studio/education"),
    position: picture("themes/studio/position"),
    skill: picture("themes/studio/skill"),
    honor: picture("themes/studio/honor"),
    assetManagement: picture("themes/studio/asset-management"),
    serviceCustomer: picture("themes/studio/service-customer"),
    shareSave: picture("themes/studio/share-save"),
  },
  login: {
    mobilephone: picture("themes/investor/mobile"),
    password: picture("themes/login/password"),
    confirm_password: picture("themes/login/confirm-password"),
    sms_verification_code: picture("themes/login/sms-code"),
    verification_code: picture("themes/login/picture-code"),
    check: picture("themes/login/check"),
  },
  leads: {
    complete: picture("themes/leads/complete"),
    businessCardArrowDown: picture("themes/leads/arrow-down"),
    tagAddIcon: picture("themes/leads/tag-add"),
    clueIconNext: picture("themes/leads/next"),
    listShareIcon: picture("themes/leads/list-share"),
    headline: {
      changeModule: picture("themes/leads/headline/change-module"),
      productAdd: picture("themes/leads/headline/product-add"),
      icCopy: picture("themes/leads/headline/copy"),
    },
  },
  education: {
    homeVideo: picture("themes/education/home-video"),
    favourSelected: picture("themes/education/favour-selected"),
    audioListPlay: picture("themes/education/audio-list-play"),
  },
  card: {
    iconNext: picture("themes/workspace/next"),
    bgProfile: picture("themes/card/profile/ground"),
  },
};
