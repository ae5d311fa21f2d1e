/** Plain script without packages: `npm start -- --help` shows it before anything is installed. */
export const optionsHelp = `The platform's servers on this machine, with sample restaurants and a receipt printer.

npm start -- [options]
  --port 8790            where the platform and the app are served; else the next free one
  --printer-port 9100    where the receipt printer listens
  --pace 90              seconds between new orders; 0 for none
  --token-seconds 900    how long a sign-in is good for without a refresh`;
