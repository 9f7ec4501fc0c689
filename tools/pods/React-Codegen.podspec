# React Native's generated code under its old name, on which agora-react-native-rtm still depends.
# Without this, CocoaPods would install a stranger's public pod of that name.
Pod::Spec.new do |s|
  s.name     = 'React-Codegen'
  s.version  = '1.0.0'
  s.summary  = 'The old name of ReactCodegen.'
  s.homepage = 'https://reactnative.dev'
  s.license  = 'MIT'
  s.authors  = 'Kestrix'
  s.source   = { :git => '' }
  s.dependency 'ReactCodegen'
end
