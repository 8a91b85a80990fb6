const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod, withInfoPlist } = require('expo/config-plugins');

/** The test servers that speak no TLS, and the builds that are for them. */
const servers = ['portavo-mock.zelto.example', 'portavo-qa2.zelto.example'];
const builds = ['qa', 'qa2', 'qa3', 'hotfix'];

const rules = `<network-security-config>
  <domain-config cleartextTrafficPermitted="true">
${servers.map((server) => `    <domain>${server}</domain>`).join('\n')}
  </domain-config>
</network-security-config>
`;
const manifest = `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
  <application android:networkSecurityConfig="@xml/network_security_config" />
</manifest>
`;

/** Android's debug builds may speak plain HTTP with everybody, as they do with the bundler. */
const onAndroid = (config) => {
  const { platformProjectRoot } = config.modRequest;
  const release = path.join(platformProjectRoot, 'app/src/release');
  mkdirSync(path.join(release, 'res/xml'), { recursive: true });
  writeFileSync(path.join(release, 'res/xml/network_security_config.xml'), rules);
  writeFileSync(path.join(release, 'AndroidManifest.xml'), manifest);
  return config;
};

const onIos = (config) => {
  config.modResults.NSAppTransportSecurity.NSExceptionDomains = Object.fromEntries(
    servers.map((server) => [server, { NSExceptionAllowsInsecureHTTPLoads: true }]),
  );
  return config;
};

/** Both phones refuse plain HTTP: a build for a test server allows it for these servers alone. */
module.exports = (config) =>
  builds.includes(process.env.EXPO_PUBLIC_ENV)
    ? withInfoPlist(withDangerousMod(config, ['android', onAndroid]), onIos)
    : config;
