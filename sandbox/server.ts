import { createSandbox } from '.';

async function main() {
  const sandbox = await createSandbox({
    port: Number(process.env.PORT ?? 4000),
    appDir: process.env.APP_DIR,
    bundler: process.env.APP_ORIGIN,
  });
  console.log(`Quellary on ${sandbox.url}, staging on ${sandbox.stagingUrl}`);
}

main().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
