// The enterprise works in China's time zone. Import this file before anything that reads the clock.
process.env.TZ = "Asia/Shanghai";
