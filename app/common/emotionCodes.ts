const words = `
  微笑 撇嘴 色 发呆 酷 流泪 闭嘴 尴尬 呲牙 惊讶
  难过 愉快 傲慢 惊恐 流汗 憨笑 嘘 得意 调皮 庆祝
  满足 汽车 火车 飞机 游轮 豪车 直升机 游艇 房产 医疗
  游学 地图 日历 时间 邮件 文件包 相机 电脑 投资 OK
  强 鼓掌 强壮 拳头 爱你 举手 胜利 握手 合十
`;

/** The emoticons as chat texts carry them ("[微笑]"), in the order of the picker. */
export const emotionCodes = words
  .trim()
  .split(/\s+/)
  .map((word) => `[${word}]`);
