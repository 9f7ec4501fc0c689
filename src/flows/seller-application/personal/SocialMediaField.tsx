import { useState } from 'react';
import { Platform, TouchableOpacity, View } from 'react-native';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { ValidationResult } from '@/domain/validators/ValidationResult';
import { TextField } from '@/flows/seller-application/account/TextField';
import {
  kDefaultSocialUrlValidator,
  type SocialEntry,
} from '@/flows/seller-application/form/sellerApplicationFields';
import { kSocialIcons } from '@/flows/seller-application/form/socialIcons';
import { kSocialMediaOptions, type SocialNetwork } from '@/flows/seller-application/form/socialNetworks';
import { useSellerApplicationStyles } from '@/flows/seller-application/frame/useSellerApplicationStyles';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { SelectField } from './SelectField';

const NetworkIcon = ({ network }: { network: SocialNetwork }) => {
  const { rpx } = useResponsiveContext();
  const Icon = kSocialIcons[network];
  return <Icon size={rpx(20)} fill="#fff" />;
};

/** A field for one of the applicant's social media accounts: the network, and the handle there. */
export const SocialMediaField = ({ value: entry, canRemove }: { value: SocialEntry; canRemove: boolean }) => {
  const { rpx } = useResponsiveContext();
  const styles = useSellerApplicationStyles();
  const { form } = useSellerApplicationContext();
  const [check, setCheck] = useState<ValidationResult>();
  const { socials } = form.value;
  const { id, type, url = '' } = entry;
  const isInstagram = type === 'instagramUrl';

  const change = (changes: Partial<SocialEntry>) =>
    form.update.socials(socials.map((other) => (other.id === id ? { ...other, ...changes } : other)));
  const onChangeText = (typed: string) => {
    const handle = isInstagram ? typed.replaceAll('@', '') : typed;
    change({ url: handle });
    setCheck(kDefaultSocialUrlValidator(handle));
  };
  const choices = kSocialMediaOptions.filter(
    ({ value }) => value === type || !socials.some((other) => other.type === value),
  );
  const placeholder =
    kSocialMediaOptions.find(({ value }) => value === type)?.placeholder ?? 'Social Media Username';
  return (
    <View style={[styles.field, { flexDirection: 'row', gap: rpx(8) }]}>
      <SelectField
        label="Social network"
        options={choices}
        value={type}
        menuWidth={rpx(160)}
        style={{ width: rpx(72) }}
        renderField={(network) =>
          network ? (
            <NetworkIcon network={network} />
          ) : (
            <Typography.Text color="#8c8c8c" size={rpx(14)}>
              --
            </Typography.Text>
          )
        }
        renderOption={({ value, label }) => (
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: rpx(10) }}>
            <NetworkIcon network={value} />
            <Typography.Text semiBold size={rpx(13)}>
              {label}
            </Typography.Text>
          </View>
        )}
        onChange={(network) => network !== type && change({ type: network })}
      />
      <TextField
        value={isInstagram ? `@${url}` : url}
        placeholder={placeholder}
        aria-label={placeholder}
        editable={type !== undefined}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType={Platform.OS === 'ios' ? 'ascii-capable' : undefined}
        status={check?.type}
        errorMsg={check?.type === 'invalid' ? check.msg : undefined}
        onChangeText={onChangeText}
        onBlur={() => type && setCheck(kDefaultSocialUrlValidator(url))}
        style={{ flex: 1 }}
        textInputStyle={canRemove && { paddingRight: rpx(check?.type === 'invalid' ? 74 : 40) }}
        statusStyle={canRemove && { right: rpx(32) }}
      >
        {canRemove && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Remove"
            onPress={() => form.update.socials(socials.filter((other) => other.id !== id))}
            style={{
              position: 'absolute',
              right: 0,
              top: 0,
              bottom: 0,
              width: rpx(40),
              alignItems: 'center',
              justifyContent: 'center',
            }}
          >
            <CloseIcon size={rpx(18)} fill="#8c8c8c" />
          </TouchableOpacity>
        )}
      </TextField>
    </View>
  );
};
