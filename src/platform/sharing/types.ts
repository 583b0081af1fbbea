export interface Sharing {
  /** Opens the share sheet. Resolves to false when the phone reports that the user dismissed it. */
  shareText(content: { message: string; title?: string; dialogTitle?: string }): Promise<boolean>;
  shareFile(file: { uri: string; mimeType: string; title?: string }): Promise<void>;
}

export interface Clipboard {
  copy(text: string): Promise<void>;
  paste(): Promise<string>;
}
