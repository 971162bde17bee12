export const tabs = {
  home: {
    normal: new URL("../../../img/tabbar/home-normal.svg", import.meta.url).href,
    selected: new URL("../../../img/tabbar/home-selected.svg", import.meta.url).href,
  },
  college: {
    normal: new URL("../../../img/tabbar/college-normal.svg", import.meta.url).href,
    selected: new URL("../../../img/tabbar/college-selected.svg", import.meta.url).href,
  },
  course: {
    normal: new URL("../../../img/tabbar/college-normal.svg", import.meta.url).href,
    selected: new URL("../../../img/tabbar/college-selected.svg", import.meta.url).href,
  },
  investor: {
    normal: new URL("../../../img/tabbar/investor-normal.svg", import.meta.url).href,
    selected: new URL("../../../img/tabbar/investor-selected.svg", import.meta.url).href,
  },
  discovery: {
    normal: new URL("../../../img/tabbar/home-normal.svg", import.meta.url).href,
    selected: new URL("../../../img/tabbar/home-selected.svg", import.meta.url).href,
  },
  service: {
    normal: new URL("../../../img/tabbar/service-normal.svg", import.meta.url).href,
    selected: new URL("../../../img/tabbar/service-selected.svg", import.meta.url).href,
  },
  studio: {
    normal: new URL("../../../img/tabbar/studio-normal.svg", import.meta.url).href,
    selected: new URL("../../../img/tabbar/studio-selected.svg", import.meta.url).href,
  },
};
