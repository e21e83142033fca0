/*
 * Plays the messaging service and the system notifications of a device. A push that comes before
 * the application has asked for its initial message is held as that message; later ones go out as
 * events. Local notifications are banners on the page, found by their id, and a tap on one is
 * reported with its payload. Both moments come from the device's settings.
 */
import type { DeviceFeature } from '../../page/device.ts';

interface Push {
  title?: string;
  body?: string;
  data?: Record<string, string>;
  /** The player has tapped it in the system's list, instead of getting it in the foreground. */
  opened?: boolean;
}

declare module '../../page/device.ts' {
  interface DeviceSettings {
    /** Set before the start, it is the one that launched the application. */
    push: Push;
    /** The messaging service gives the device a new token. */
    pushToken: string;
  }
}

interface Notification {
  id: number;
  title?: string;
  body?: string;
  payload?: string;
  details?: { ongoing?: boolean };
}

/**
 * In milliseconds.
 */
const shownFor = 6000;

export const device: DeviceFeature = (phone) => {
  const channels: unknown[] = [];
  const shown = new Map<number, HTMLElement>();
  let token = 'push-token';
  // Turned on by the first `getInitialMessage`, the sign that the application is ready for events.
  let hasStarted = false;
  let initial: object | null = null;
  let count = 0;

  // An unknown id is no error, so `show` can call this without checking.
  function hide(id: number) {
    shown.get(id)?.remove();
    shown.delete(id);
    return null;
  }

  /** A banner at the top edge; one that lasts, such as a download's, is small and takes no taps. */
  function show({ id, title, body, payload, details }: Notification, lasts = details?.ongoing) {
    // A notification with the same id replaces the old banner instead of adding a second.
    hide(id);
    const banner = document.createElement(lasts ? 'div' : 'button');
    banner.textContent = [title, body].filter(Boolean).join(lasts ? ' · ' : '\n');
    banner.style.cssText = `position:fixed;z-index:99;top:4px;left:50%;translate:-50%;border:0;border-radius:14px;
      white-space:pre;color:#1c1d22;background:#fafafc;box-shadow:0 2px 8px #0008;
      ${lasts ? 'padding:2px 10px;font:10px system-ui;pointer-events:none' : 'padding:10px 20px;font:14px system-ui'}`;
    banner.onclick = () => {
      hide(id);
      phone.emit('local_notifications/taps', { id, payload });
    };
    document.body.append(banner);
    shown.set(id, banner);
    // The timer removes this very banner, not whatever has its id, so it can't take away a newer
    // one that replaced it. The map's entry stays until the id is used again or hidden.
    if (!lasts) setTimeout(() => banner.remove(), shownFor);
    return null;
  }

  return {
    channels: {
      'firebase/messaging': {
        getToken: () => token,
        getAuthorizationStatus: () => 'authorized',
        getInitialMessage() {
          hasStarted = true;
          return initial;
        },
        setForegroundPresentation: () => null,
      },
      local_notifications: {
        initialize: () => null,
        // `void` drops the length that `push` returns, so the answer is undefined.
        createNotificationChannel: (channel) => void channels.push(channel),
        getNotificationChannels: () => channels,
        getLaunchResponse: () => null,
        show: (args) => show(Object(args)),
        startForegroundService: (args) => show(Object(args), true),
        // It hides a fixed id, so the service's notification has to be shown under that same one.
        stopForegroundService: () => hide(1001),
      },
    },
    events: [
      'firebase/messaging/tokens',
      'firebase/messaging/messages',
      'firebase/messaging/opened',
      'local_notifications/taps',
    ],
    moments: {
      push({ title, body, data, opened }) {
        // With neither a title nor a body, the message carries only data.
        const notification = (title ?? body) === undefined ? null : { title, body };
        const message = { messageId: `message-${++count}`, notification, data };
        if (hasStarted) phone.emit(`firebase/messaging/${opened ? 'opened' : 'messages'}`, message);
        else initial = message;
      },
      pushToken(next) {
        // Stored before it is told, so a listener that calls `getToken` gets the new one.
        token = next;
        phone.emit('firebase/messaging/tokens', next);
      },
    },
  };
};
