/*
 * Renders each chosen film to an mp4 and speaks each chosen voice-over into an m4a. A film's music
 * is computed first and put into a scratch file; then its frames are drawn one by one and piped
 * into ffmpeg, which joins both. For a voice-over espeak-ng writes a wav per line and ffmpeg mixes
 * them. The output paths are relative, so this has to run from the project's root.
 */
import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { type Film, films, frameOf } from '../art/parts/films.ts';

// `npx tsx build/films.ts [name...]` makes the videos and voice-overs of `public/assets` anew. It
// needs ffmpeg and espeak-ng, and takes a while: so its results are kept in the repository.

const [width, height, framesPerSecond, sampleRate] = [1280, 576, 30, 22_050];

/** The speaker, and what she says while each of the outro's subtitles shows. */
const voiceOvers = {
  ftue_outro_en: ['en-us', "You'll find your way, right?", "Don't get lost!"],
  ftue_outro_es: ['es-419', 'Sabrás llegar, ¿verdad?', '¡No te pierdas!'],
  ftue_outro_id: ['id', 'Kamu pasti tahu jalannya, kan?', 'Jangan nyasar, ya!'],
  ftue_outro_pt_br: ['pt-br', 'Você acha o caminho, né?', 'Não vai se perder, hein!'],
};

const scratch = mkdtempSync(join(tmpdir(), 'films-'));
/**
 * Splits at every space, so a path that may hold one, such as that of the sound, has to be an
 * argument of its own.
 */
const words = (text: string) => text.split(' ');
const ffmpeg = words('-y -loglevel error');
const packing = words('-c:a aac -b:a 40k -movflags +faststart -fflags +bitexact');

/** Plucked notes that ring on under the next ones. */
function music({ seconds, tune }: Film): Float32Array {
  const beat = 1.5 / 8;
  return Float32Array.from({ length: seconds * sampleRate }, (_, sample) => {
    const time = sample / sampleRate;
    let sum = 0;
    // Goes back from the newest note until one is 1.5 seconds old. With a beat of 0.1875 seconds
    // eight notes sound at once, fewer at the very beginning.
    for (let note = Math.floor(time / beat); note >= 0 && time - note * beat < 1.5; note--) {
      const age = time - note * beat;
      // The tune's numbers are semitones above 220 Hz: 12 gives 440 Hz. After its last note the
      // tune begins again.
      const phase = 2 * Math.PI * 220 * 2 ** ((tune[note % tune.length] ?? 0) / 12) * age;
      // The note rises within 5 milliseconds, since a sudden start would click, and is down to
      // about 0.25% when the loop drops it at 1.5 seconds.
      const loudness = Math.min(1, age * 200) * Math.exp(-4 * age);
      sum += loudness * (Math.sin(phase) + 0.3 * Math.sin(2 * phase));
    }
    return 0.09 * sum * Math.min(1, seconds - time);
  });
}

async function makeVideo(name: string, film: Film): Promise<void> {
  const sound = join(scratch, name);
  writeFileSync(sound, music(film));
  const encoder = spawn(
    'ffmpeg',
    [
      ...ffmpeg,
      ...words(`-f rawvideo -pix_fmt rgb24 -s ${width}x${height} -r ${framesPerSecond} -i -`),
      ...words(`-f f32le -ar ${sampleRate} -i`),
      sound,
      ...words('-c:v libx264 -tune animation -crf 29 -pix_fmt yuv420p'),
      ...packing,
      `public/assets/video/${name}.mp4`,
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  for (let frame = 0; frame < film.seconds * framesPerSecond; frame++) {
    const drawing = sharp(Buffer.from(frameOf(film, frame / framesPerSecond)));
    // The encoder expects three bytes a pixel; a fourth channel would shift all that follows.
    const pixels = await drawing.resize(width, height).removeAlpha().raw().toBuffer();
    // Waits while the pipe is full; otherwise frames of 2.2 MB each would pile up in memory.
    if (!encoder.stdin.write(pixels)) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  const [status] = await once(encoder, 'exit');
  if (status !== 0) throw new Error(`${name} was not encoded`);
}

function makeVoiceOver(name: string, [speaker, ...lines]: string[]): void {
  const inputs = lines.flatMap((text, index) => {
    const file = join(scratch, `${name}-${index}.wav`);
    execFileSync('espeak-ng', ['-v', `${speaker}+f3`, '-s', '190', '-w', file, text]);
    return ['-i', file];
  });
  // The lines begin after 0.5 and 4 seconds, and silence fills the track up to 6. Without
  // `normalize=0` amix would make both voices quieter.
  const mix = '[0]adelay=500[a];[1]adelay=4000[b];[a][b]amix=normalize=0,apad=whole_dur=6';
  const file = `public/assets/audio/cinematics/${name}.m4a`;
  execFileSync('ffmpeg', [...ffmpeg, ...inputs, '-filter_complex', mix, ...packing, file]);
}

const names = process.argv.slice(2);
const chosen = <T>(all: Record<string, T>) =>
  Object.entries(all).filter(([name]) => names.length === 0 || names.includes(name));

try {
  mkdirSync('public/assets/video', { recursive: true });
  mkdirSync('public/assets/audio/cinematics', { recursive: true });
  for (const [name, speech] of chosen(voiceOvers)) makeVoiceOver(name, speech);
  await Promise.all(chosen(films).map(([name, film]) => makeVideo(name, film)));
} finally {
  rmSync(scratch, { recursive: true });
}
