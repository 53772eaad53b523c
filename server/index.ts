import { parseArgs } from "node:util";
import { createServer } from "./app";
import { SAMPLE_PASSWORD } from "./sample-family";

const options = {
  port: { type: "string", default: "3000" },
  host: { type: "string", default: "localhost" },
  data: { type: "string", default: ".data" },
  page: { type: "string", default: "build/web" },
} as const;

function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

async function start() {
  const { port, host, data, page } = parseArgs({ options }).values;
  const number = Number(port);
  if (!Number.isInteger(number) || number < 0 || number > 65_535) stop(`--port ${port} is not a port.`);

  const server = await createServer({ dataFolder: data, pageFolder: page, keepsCalls: false });
  const address = await server.listen(number, host).catch((error) => {
    if (error.code !== "EADDRINUSE") throw error;
    return stop(`Port ${port} is taken. Stop the program that uses it, or choose another one with --port.`);
  });

  console.log(`\n${page ? "Veltari" : "The server"} is at ${address}`);
  console.log(`\nAccounts to sign in with, password ${SAMPLE_PASSWORD}:`);
  const widest = Math.max(...server.accounts.map(({ email }) => email.length));
  for (const { email, use } of server.accounts) console.log(`  ${email.padEnd(widest)}  ${use}`);
  console.log(
    "Each has a namesake in English and in Arabic, such as father.en@veltari.test and father.ar@veltari.test.",
  );
  for (const signal of ["SIGINT", "SIGTERM"]) process.once(signal, () => server.close().then(() => process.exit(0)));
}

start().catch((error) => stop(`The server could not start: ${error.message}`));
