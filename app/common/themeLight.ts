const blue = "#007aff";

/** A fixed light palette for `compact` and some cards. It doesn't follow the enterprise's brand colour. */
export const THEME_LIGHT = {
  color: {
    common: {
      border: { home: "#dcdcdc", service: "#b2b2b2", my: "#c7c7cc" },
      background: "#fff",
      content: "#efeff4",
      title: { main: "#282828", detail: "#969696" },
      navigation: { select: blue, normal: blue, background: "#f9f9f9", border: "#b2b2b2", cancle: "#f00000", disable: "#969696" },
      text: "#333",
      header: { title: "#5a5a5b", disable: "#c7c7c7", enable: blue },
      form: { value: "#999", placeholder: "#c7c7c7", border: "#efefef", title: "#333" },
      button: { primary: "#1bb31e", danger: "#f00000", success: blue },
      main: blue,
    },
    pay: { main: "#03c77b" },
  },
  fontSize: { main: 15, detail: 12, nav: 17, common: 15, itemValue: 12, small: 10 },
  homeLineColors: Array.from({ length: 5 }, () => Array.from({ length: 100 }, () => blue)),
  margin: 18,
  arrowLeft: 10,
} as const;
