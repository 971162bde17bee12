const surnames = [..."王李张刘陈杨黄赵吴周徐孙马朱胡郭何高林罗郑梁谢宋唐许韩冯邓曹彭曾肖田董袁潘于蒋蔡"];

const givenNames = [
  "建华", "秀英", "志强", "丽娟", "伟", "敏", "静怡", "国庆", "雨桐", "浩然", "淑芬", "海燕", "子涵", "晓东", "文博",
  "玉兰", "俊杰", "雪梅", "永康", "佳宁", "思远", "春晖", "明哲", "若曦", "德胜", "婉清", "家豪", "慧敏", "一鸣", "锦程",
  "燕妮", "立新", "诗涵", "振宇", "素珍", "亦凡", "凤霞", "承志", "可欣", "庆丰", "梦瑶", "鹏飞", "红梅", "景行", "安琪",
  "学军", "芷若",
];

/** A believable name; the first hundreds of numbers give as many different ones. */
export function personName(number: number): string {
  return surnames[number % surnames.length]! + givenNames[(number * 7) % givenNames.length]!;
}
