/**
 * Keeps jobs sorted by their time and plays the due ones when `playDue` is called; nothing here
 * runs by itself. While a job plays, `now` gives the time of that job, so what it plans with
 * `after` counts from there and can still come up in the same run.
 */
export type Agenda = ReturnType<typeof createAgenda>;

/** A clock with things to come: wound forward by hours, it still plays each at its own moment. */
export function createAgenda(readClock: () => number) {
  const jobs: { at: number; play: () => void }[] = [];
  let playingAt: number | undefined;

  const now = () => playingAt ?? readClock();

  function at(time: number, play: () => void) {
    // Jobs for the same time play in the order in which they were added.
    const place = jobs.findIndex((job) => job.at > time);
    jobs.splice(place < 0 ? jobs.length : place, 0, { at: time, play });
  }

  function playDue() {
    if (playingAt !== undefined) return;
    const until = readClock();
    try {
      for (let job = jobs[0]; job && job.at <= until; job = jobs[0]) {
        // Taken out before it plays, so a job that throws isn't played again; the later ones stay.
        jobs.shift();
        // Time never runs backwards in a run: a job that is added for 300 while one plays at 500
        // plays at 500.
        playingAt = Math.max(job.at, playingAt ?? job.at);
        job.play();
      }
    } finally {
      playingAt = undefined;
    }
  }

  return {
    now,
    at,
    playDue,
    after: (ms: number, play: () => void) => at(now() + ms, play),
    iso: (shiftMs = 0) => new Date(now() + shiftMs).toISOString(),
  };
}
