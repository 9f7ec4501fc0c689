// Expo 57 asks the application for the window to open the photo library and the sign-in pages over. An iPhone's app with
// scenes may have no answer to this: then it is the app's own window. Expo 58 asks the scene, and needs none of this.
const { CodeGenerator, withAppDelegate, withInfoPlist } = require('expo/config-plugins');

const name = 'KeyWindowApplication';
const newSrc = `@objc(${name})
class ${name}: UIApplication {
  override var keyWindow: UIWindow? {
    return super.keyWindow ?? (delegate as? AppDelegate)?.window
  }
}
`;

const declare = (mod) => {
  const src = mod.modResults.contents;
  const place = { tag: 'key-window', anchor: /^class ReactNativeDelegate/, offset: 0, comment: '//' };
  mod.modResults.contents = CodeGenerator.mergeContents({ src, newSrc, ...place }).contents;
  return mod;
};
/** UIKit makes the application of this class. */
const choose = (mod) => {
  mod.modResults.NSPrincipalClass = name;
  return mod;
};

module.exports = (config) => withInfoPlist(withAppDelegate(config, declare), choose);
