import { html } from 'hono/html';

/** The frame of a page that stands in for a vendor's. */
export const vendorPage = (title: string, body: unknown) =>
  html`<!doctype html>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <style>
      body {
        font: 16px system-ui;
        margin: 24px;
        color: #1c2333;
      }
      input,
      button {
        box-sizing: border-box;
        width: 100%;
        margin: 6px 0;
        padding: 14px;
        font: inherit;
        border: 1px solid #c5cad6;
        border-radius: 10px;
        background: white;
      }
      button.main {
        color: white;
        background: #1c2333;
      }
    </style>
    ${body}`;
