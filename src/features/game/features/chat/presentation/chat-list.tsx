import { memo, useEffect, useRef, useState } from 'react';
import { startWith, throttleTime } from 'rxjs';
import { glide } from '#core/animation/glide.ts';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { TextTransformUtil } from '#core/text/text-transform-util.ts';
import { TextRuns } from '#shared/widgets/text/text-runs.tsx';
import { ChatBloc } from './chat-bloc.ts';
import styles from './chat-list.module.css';

const scrollMs = 200;
/** Nobody reads faster, and a flood of lines must leave the frames to the game. */
const repaintMs = 100;

function useMessages() {
  const bloc = useBloc(ChatBloc);
  const [messages, setMessages] = useState(bloc.state.messages);
  useEffect(() => {
    const subscription = bloc.stream
      .pipe(throttleTime(repaintMs, undefined, { trailing: true }), startWith(bloc.state))
      .subscribe((state) => setMessages(state.messages));
    return () => subscription.unsubscribe();
  }, [bloc]);
  return messages;
}

/** The lines, the newest at the bottom, where the scrolling has its origin. */
export function ChatList({ onTap }: { onTap: () => void }) {
  const messages = useMessages();
  const list = useRef<HTMLDivElement>(null);
  // Asking the list for its position would lay it out once more for every line.
  const scrollTop = useRef(0);
  const count = messages.length;

  useEffect(() => {
    if (count === 0 || scrollTop.current === 0 || !list.current) return;
    return glide(list.current, 'scrollTop', 0, { duration: scrollMs });
  }, [count]);

  return (
    <div className={styles.room}>
      <div
        ref={list}
        className={styles.list}
        role="log"
        onScroll={({ currentTarget }) => {
          scrollTop.current = currentTarget.scrollTop;
        }}
      >
        <button type="button" className={styles.lines} onClick={onTap}>
          {/* As items of the button, all lines would be measured again for each new one. */}
          <span>
            {messages.map(({ id, text }) => (
              <ChatOutlinedText key={id} text={text} />
            ))}
          </span>
        </button>
      </div>
    </div>
  );
}

const ChatOutlinedText = memo(function ChatOutlinedText({ text }: { text: string }) {
  const { buildFromSegments, parseColorSegments } = TextTransformUtil;
  return (
    <span className={styles.line}>
      <TextRuns runs={buildFromSegments(parseColorSegments(text))} />
    </span>
  );
});
