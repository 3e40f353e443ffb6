interface Probe {
  /** 0 when the address answered, else -1. */
  code: 0 | -1;
  /** For logs. */
  message: string;
  url: string;
  error?: unknown;
}

const DEFAULT_TIME = 20_000;

/** Finds out whether an address answers in time (in ms). It never fails. */
export function timeout_request(url: string, options?: RequestInit, time = DEFAULT_TIME): Promise<Probe> {
  const answer = fetch(url, options).then(
    (response): Probe =>
      response.ok
        ? { code: 0, message: '请求成功', url: response.url }
        : { code: -1, message: '请求失败', url, error: response.status },
    (error): Probe => ({ code: -1, message: '请求失败', url, error }),
  );
  const silence = new Promise<Probe>((resolve) => {
    const timer = setTimeout(() => resolve({ code: -1, message: '请求超时', url }), time);
    void answer.then(() => clearTimeout(timer));
  });
  return Promise.race([answer, silence]);
}
