/** Takes "Age: 18-24|Time: 10:30" apart. Only the first colon of a row ends its label. */
export function audienceRows(description = '') {
  return description
    .split('|')
    .filter((row) => row.trim())
    .map((row) => {
      const [label = '', ...value] = row.split(':');
      return { label: label.trim(), value: value.join(':') };
    });
}
