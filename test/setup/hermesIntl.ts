// On iPhones the script engine marks every part of a date without a Latin letter or a digit as "literal", names included.
const { formatToParts } = Intl.DateTimeFormat.prototype;

Intl.DateTimeFormat.prototype.formatToParts = function formatLikeHermes(date) {
  return formatToParts
    .call(this, date)
    .map(({ type, value }) => ({ type: /^[a-z\d]+$/i.test(value) ? type : 'literal', value }));
};
