import { readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

/** What libraries get wrong on phones alone. It is put right after each install. */
const mends = [
  {
    // The library leaves two threads behind for every piece of paper, and a phone ends an app that
    // has too many: some allow 500, which is one busy evening. These threads end as soon as there is
    // nothing to do.
    file: "react-native-tcp-socket/android/src/main/java/com/asterinet/react/tcpsocket/TcpSocketClient.java",
    faulty: "Executors.newSingleThreadExecutor()",
    mended:
      "new java.util.concurrent.ThreadPoolExecutor(0, 1, 1, java.util.concurrent.TimeUnit.SECONDS, new java.util.concurrent.LinkedBlockingQueue<>())",
  },
  {
    // A finger that scrolls a list never goes straight up. A row would take it over as soon as it
    // has strayed by 10 sideways: the list stops and the row opens. The first 10 now decide.
    file: "react-native-gesture-handler/src/components/ReanimatedSwipeable/ReanimatedSwipeable.tsx",
    faulty: "      activeOffsetX: [dragOffsetFromRight",
    mended: `      failOffsetY: [-10, 10] as [number, number],
      activeOffsetX: [dragOffsetFromRight`,
  },
];

for (const { file, faulty, mended } of mends) {
  const path = fileURLToPath(new URL(`../../node_modules/${file}`, import.meta.url));
  const source = readFileSync(path, "utf8");
  if (source.includes(mended)) continue;
  if (!source.includes(faulty)) {
    throw new Error(`${path} has changed. If it works by now, its entry here can go.`);
  }
  writeFileSync(path, source.replaceAll(faulty, mended));
}
