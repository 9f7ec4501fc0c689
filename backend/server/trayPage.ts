import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Hub } from '@backend/hub/hub';
import { drawChoice, drawPage, escapeHtml, readChoice } from '@backend/signIn/page';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';

/**
 * Shows the notification trays of all users. Pressing a message opens the app if this server also serves it.
 * Otherwise the message waits until the app's window becomes visible.
 */
export const createTrayPage =
  ({ pushes, documents }: Pick<Hub, 'pushes' | 'documents'>, servesApp: boolean) =>
  async (request: Request) => {
    if (request.method === 'POST') {
      pushes.press((await readChoice(request)) ?? '');
      if (servesApp) return new Response(null, { status: 303, headers: { location: '/' } });
      return drawPage('Notifications', '<p>Now switch to the app.</p>');
    }
    const trays = [...pushes.trays].map(([uid, tray]) => {
      const name = screenNameOrNicknameWithInitial(profileCopy(documents, uid));
      const rows = tray.map(({ messageId = '', notification: { title = '', body = '' } = {} }) =>
        drawChoice(messageId, escapeHtml(title), escapeHtml(body)),
      );
      return `<h2>${escapeHtml(name)}</h2>${rows.join('')}`;
    });
    const note = trays.length ? 'What came while the app was not in view.' : 'Nothing is waiting.';
    return drawPage('Notifications', `<p>${note}</p>${trays.join('')}`);
  };
