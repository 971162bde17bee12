const surnames = [..."王李张刘陈杨黄赵吴周徐孙马朱胡郭何高林罗郑梁谢宋唐许韩冯邓曹彭曾肖田董袁潘于蒋蔡"];

const womensNames = [
  "秀英",
  "丽娟",
  "静",
  "静怡",
  "雨桐",
  "海燕",
  "淑芬",
  "玉兰",
  "雪梅",
  "佳宁",
  "若曦",
  "婉清",
  "慧敏",
  "燕妮",
  "诗涵",
  "素珍",
  "凤霞",
  "可欣",
  "梦瑶",
  "红梅",
  "安琪",
  "芷若",
];

const givenNames = [
  ...womensNames,
  "建华",
  "志强",
  "伟",
  "国庆",
  "浩然",
  "子涵",
  "晓东",
  "文博",
  "俊杰",
  "永康",
  "思远",
  "春晖",
  "明哲",
  "德胜",
  "家豪",
  "一鸣",
  "锦程",
  "立新",
  "振宇",
  "亦凡",
  "承志",
  "庆丰",
  "鹏飞",
  "景行",
  "学军",
];

/** Returns a realistic name. Hundreds of consecutive numbers all give different names. */
export function personName(number: number): string {
  return surnames[number % surnames.length]! + givenNames[(number * 7) % givenNames.length]!;
}

export const isWomansName = (name: string) => womensNames.includes(name.slice(1));
