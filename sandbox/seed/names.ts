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
  "可昕",
  "梦瑶",
  "红梅",
  "安琪",
  "芷萱",
];

const givenNames = [
  ...womensNames,
  "建华",
  "志强",
  "伟",
  "国良",
  "浩然",
  "子涵",
  "晓亮",
  "文博",
  "俊楠",
  "永宁",
  "思远",
  "春晖",
  "明远",
  "德胜",
  "家豪",
  "一舟",
  "锦程",
  "立新",
  "振宇",
  "亦辰",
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

/** Characters at the end of many other given names of women. */
const feminine = /[芳娟敏静丽艳娜秀玲婷雪梅琳慧颖莹洁倩怡萍妍雯欣佳瑶燕红霞云兰英琴蕾薇晴芬珍曦妮琪若桐彤]$/;

export const isWomansName = (name: string) => womensNames.includes(name.slice(1)) || feminine.test(name);

/** The surnames of people whose name isn't generated. */
const otherSurnames = "余杜叶程苏魏吕丁任沈姚卢姜崔钟谭陆汪范金石廖贾夏韦方白邹孟熊秦邱江尹薛闫段雷侯龙史陶黎贺顾毛郝龚邵钱严";

/** Whether a text is somebody's name and not a nickname. */
export const isPersonsName = (text: string) => /^\p{Script=Han}{2,3}$/u.test(text) && [...surnames, ...otherSurnames].includes(text[0]!);
