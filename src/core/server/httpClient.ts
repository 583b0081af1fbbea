import axios from 'axios';

const TIMEOUT_MS = 30_000;

/** The one HTTP client. Features go through `httpCall` and `httpRequest`, which add the headers. */
export const httpClient = axios.create({
  timeout: TIMEOUT_MS,
  // The app lives without cookies, and in a browser each call would wait for one to be read.
  withXSRFToken: false,
});
