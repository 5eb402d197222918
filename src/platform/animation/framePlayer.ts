import { type AnimationDocument } from './types';

interface Wishes {
  loop: boolean;
  onFinish?: () => void;
}

/** Steps through an animation's frames in time; `show` draws one, once there is something to draw with. */
export class FramePlayer {
  private show?: (frame: number) => void;
  private frame: number;
  private waiting?: [from: number, to: number];
  private tick?: number;

  private wishes: Wishes = { loop: false };

  constructor(
    private readonly source: AnimationDocument,
    private readonly prefersStill: () => boolean,
  ) {
    this.frame = source.ip;
  }

  follow(wishes: Wishes) {
    this.wishes = wishes;
  }

  /** The drawing has loaded: what was asked for meanwhile starts now. */
  ready(show: (frame: number) => void) {
    this.show = show;
    this.draw(this.frame);
    if (this.waiting) this.play(...this.waiting);
  }

  play(from = this.source.ip, to = this.source.op) {
    this.stop();
    if (!this.show) {
      this.waiting = [from, to];
      return;
    }
    if (this.prefersStill()) {
      this.draw(to);
      this.wishes.onFinish?.();
      return;
    }

    this.draw(from);
    let start: number | undefined;
    const step = (now: number) => {
      start ??= now;
      const passed = ((now - start) / 1000) * this.source.fr;
      if (passed < to - from) {
        this.draw(from + passed);
      } else if (this.wishes.loop && to > from) {
        start = now;
        this.draw(from);
      } else {
        this.tick = undefined;
        this.draw(to);
        this.wishes.onFinish?.();
        return;
      }
      this.tick = requestAnimationFrame(step);
    };
    this.tick = requestAnimationFrame(step);
  }

  reset() {
    this.stop();
    this.draw(this.source.ip);
  }

  stop() {
    this.waiting = undefined;
    if (this.tick !== undefined) cancelAnimationFrame(this.tick);
    this.tick = undefined;
  }

  private draw(frame: number) {
    this.frame = frame;
    // At the out point itself the layers have already gone.
    this.show?.(Math.min(frame, this.source.op - 0.001));
  }
}
