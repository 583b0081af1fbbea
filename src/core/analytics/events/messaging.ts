export const messagingEvents = {
  MY_NOTIFICATIONS: 'my_notifications',
} as const;
