// The enterprise lives by China's time, whatever zone this machine is in. Must come before anything reads a clock.
process.env.TZ = "Asia/Shanghai";
