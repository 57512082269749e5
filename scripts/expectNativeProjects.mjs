import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import releaseSettings from './releaseSettings.js';
import { root, run } from './run.mjs';

/** Files and folders that `expo prebuild` needs. */
const parts = [
  'app.json',
  'app.config.js',
  'package.json',
  'platform/screenSharingApps.json',
  'scripts/native',
  'Assets',
];

/**
 * Generates the native projects for Android and iOS in `folder`, and checks their permissions and settings. Throws if a
 * permission or setting is missing.
 */
export async function expectNativeProjects(folder) {
  const place = join(root, folder);
  rmSync(place, { recursive: true, force: true });
  mkdirSync(place, { recursive: true });
  for (const part of parts) cpSync(join(root, part), join(place, part), { recursive: true });
  // On Windows, a junction needs no administrator rights, but a symbolic link does. Other systems ignore this option.
  symlinkSync(join(root, 'node_modules'), join(place, 'node_modules'), 'junction');
  const services = { project_info: {}, client: [] };
  writeFileSync(join(place, releaseSettings.GOOGLE_SERVICES_FILE), JSON.stringify(services));
  await run('expo/bin/cli', ['prebuild', '--no-install'], {
    env: { ...releaseSettings, EXPO_NO_GIT_STATUS: '1' },
    folder,
  });

  const expectIn = (file, ...texts) => {
    // Expo doesn't generate the iOS project on Windows.
    if (process.platform === 'win32' && file.startsWith('ios/')) return;
    const path = join(place, file);
    if (!existsSync(path)) throw new Error(`The native projects have no ${file}`);
    const content = readFileSync(path, 'utf8');
    const missing = texts.find((text) => !content.includes(text));
    if (missing) throw new Error(`${file} lacks ${missing}`);
  };
  const android = 'android/app/src/main';
  expectIn(
    `${android}/AndroidManifest.xml`,
    'android.permission.SEND_SMS"',
    'android.permission.READ_MEDIA_IMAGES" tools:node="remove"',
    'android:scheme="whatsapp" android:host="*"',
    'android:name=".LinkActivity"',
    'android:taskAffinity=""',
    'android:supportsRtl="false"',
    'android:dataExtractionRules="@xml/data_extraction_rules"',
  );
  expectIn(`${android}/res/xml/data_extraction_rules.xml`, '<device-transfer><exclude domain="root"');
  expectIn('android/gradle.properties', 'org.gradle.jvmargs=-Xmx4096m');
  expectIn(`${android}/res/raw/metal.wav`);
  for (const weight of ['Bold', 'Regular', 'Semibold'])
    expectIn(`${android}/assets/fonts/Manrope-${weight}.ttf`);
  expectIn(`${android}/res/drawable-hdpi/notification_icon.png`);
  expectIn('android/app/google-services.json', 'project_info');
  expectIn(
    'ios/Quorvel/Info.plist',
    '<string>upi</string>',
    '<string>whatsapp</string>',
    '<string>telprompt</string>',
    'NSPhotoLibraryAddUsageDescription',
    'NSCameraUsageDescription',
    'NSFaceIDUsageDescription',
    'NSMotionUsageDescription',
    'EXExpoAppSceneDelegate',
  );
}
