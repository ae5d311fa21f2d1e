/** Installs what is needed, before a script of package.json calls a program that comes with it. */
import { setUp } from "./setup.mjs";

try {
  setUp();
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
