/*
 * Takes an uploaded file out of a multipart form and keeps it in world.media. The number in the
 * returned URL is the file's index there, so removing or reordering entries would break URLs
 * already handed out.
 */
import { type PlatformRequest, Refusal, type Routes } from "../routes.ts";

export const mediaRoutes: Routes = {
  "POST /api/v1/media/upload": ({ world, request }) => {
    world.media.push(readFile(request));
    return { url: `http://${request.headers.host}/media/${world.media.length - 1}` };
  },
};

/** The one file of a multipart form. */
function readFile({ headers, body }: PlatformRequest) {
  const boundary = /boundary="?([^";]+)/.exec(headers["content-type"] ?? "")?.[1];
  const form = Buffer.from(body ?? "");
  const headEnd = form.indexOf("\r\n\r\n");
  // The line break before the closing boundary belongs to the boundary, so it is searched for
  // together with it and stays out of the file.
  const end = form.indexOf(`\r\n--${boundary}`, headEnd);
  const head = form.toString("utf8", 0, Math.max(0, headEnd));
  if (!boundary || headEnd < 0 || end < 0 || !head.includes('name="file"')) {
    throw new Refusal(400, "Choose a file to upload.");
  }
  const type = /content-type: *(\S+)/i.exec(head)?.[1] ?? "application/octet-stream";
  return { type, content: new Uint8Array(form.subarray(headEnd + 4, end)) };
}
