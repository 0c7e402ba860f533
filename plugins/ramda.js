// The two functions that the HTML renderer takes from the whole of `ramda`.
exports.pick = (names) => (record) =>
  Object.fromEntries(names.filter((name) => name in record).map((name) => [name, record[name]]));

exports.omit = (names) => (record) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)));
