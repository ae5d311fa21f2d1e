import { readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

// Runs after each install. The library leaves two threads behind for every piece of paper, and a
// phone ends an app that has too many: some allow 500, which is one busy evening. These threads end
// as soon as there is nothing to do.

const client = "android/src/main/java/com/asterinet/react/tcpsocket/TcpSocketClient.java";
const path = fileURLToPath(
  new URL(`../../node_modules/react-native-tcp-socket/${client}`, import.meta.url),
);
const lasting = "Executors.newSingleThreadExecutor()";
const ending = `new java.util.concurrent.ThreadPoolExecutor(
                0, 1, 1, java.util.concurrent.TimeUnit.SECONDS, new java.util.concurrent.LinkedBlockingQueue<>())`;

const source = readFileSync(path, "utf8");
if (source.includes(lasting)) writeFileSync(path, source.replaceAll(lasting, ending));
else if (!source.includes(ending)) {
  throw new Error(`${path} has changed. If its threads end by now, this script can go.`);
}
