import { config } from '@/services/environment';

export const DefaultAvatarBgColors = [
  '#00AA55',
  '#009FD4',
  '#B381B3',
  '#939393',
  '#E3BC00',
  '#D47500',
  '#DC2A2A',
  '#d3155a',
  '#8e78ff',
  '#ff7300',
  '#fbb03b',
  '#ed1e78',
  '#009344',
  '#ed1c24',
  '#2e3191',
  '#fc7d7b',
  '#ffcc00',
  '#3aa17d',
  '#4f01bb',
  '#10c9bd',
  '#662d8c',
  '#06a7c4',
  '#0054ae',
];

const anyColor = () => DefaultAvatarBgColors[Math.floor(Math.random() * DefaultAvatarBgColors.length)] ?? '';

/** Returns the URL of a picture with the user's initials. */
export const defaultAvatarGenerator = (
  firstName: string | null | undefined,
  lastName: string | null | undefined,
  color = anyColor(),
) => {
  const initials = [firstName, lastName].map((name) => [...(name ?? '')][0] ?? '').join(' ');
  const query = { name: initials, size: '128', background: color, color: 'fff' };
  return `${config.initialsAvatarEndpoint}?${Object.entries(query)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;
};
