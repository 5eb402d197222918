/*
 * Shows the contact details of an order either as a panel to read or as a form to fill in. Values
 * and validity come from the caller's form object, while the choice between the two views is kept
 * here. Members start with the panel if their details are valid; guests start with the form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { FormField } from '@/Components/Molecules/FormField';
import type { Form } from '@/core/forms';
import { formatPhoneNumber, NAME_FIELD_MAX_LENGTH, ownDigits } from '@/core/text';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { type OrderContact, typedEmail, typedName } from './contact';

const { neutral } = Colors.general;

interface CheckoutContactFormProps {
  /**
   * Owned by the caller, so what people type survives the switch between panel and form.
   */
  form: Form<OrderContact>;
  isLoggedIn: boolean;
  /** It belongs to an order that exists. */
  readOnly?: boolean;
}

/** Whom the restaurant asks for: what the club knows of a member, or what people type. */
export function CheckoutContactForm({ form, isLoggedIn, readOnly }: CheckoutContactFormProps) {
  const { values: contact, isValid } = form;
  // `isLoggedIn` counts on the first render only; a later change of it doesn't switch the view.
  const [isEditing, setIsEditing] = useState(!isLoggedIn);

  // `readOnly` wins even over invalid details. Otherwise the panel needs valid ones, so a member
  // whose phone is missing gets the form although `isEditing` is false.
  if (readOnly || (!isEditing && isValid))
    return (
      <View style={styles.panel}>
        {readOnly ? (
          <Title />
        ) : (
          <Title
            icon="edit"
            label="Modificar la información de contacto"
            onPress={() => setIsEditing(true)}
          />
        )}
        <ContactRow icon="user" label="Nombre:" value={contact.name} />
        {!isLoggedIn && <ContactRow icon="mail" label="Tu email:" value={contact.email} />}
        <ContactRow
          icon="phone"
          label="Teléfono:"
          value={formatPhoneNumber(contact.phone, false)}
        />
      </View>
    );

  // Joins a field of the form to this component's own state. The remaining properties pass through
  // untouched, and `clean` is handed to the form for what people type.
  const field = (name: keyof OrderContact, clean: (text: string) => string) => {
    const { touched, onChange, ...given } = form.field(name, clean);
    return {
      ...given,
      // What the club has on record counts as typed.
      touched: touched ?? !!contact[name],
      // Take a member without a phone: the form shows because the details are invalid. The last
      // digit makes them valid, and with `isEditing` still false the panel would replace the field
      // in mid-typing.
      onChange: (text: string) => {
        // Nobody should lose the form by completing it.
        setIsEditing(true);
        onChange(text);
      },
    };
  };
  return (
    <View style={styles.panel}>
      {isLoggedIn && isValid ? (
        <Title icon="close" label="Cerrar el formulario" onPress={() => setIsEditing(false)} />
      ) : (
        <Title />
      )}
      <FormField
        {...field('name', typedName)}
        label="Nombre"
        placeholder="Indica el nombre de contacto"
        maxLength={NAME_FIELD_MAX_LENGTH}
        autoCorrect={false}
        autoComplete="name"
        textContentType="name"
        returnKeyType="next"
      />
      {!isLoggedIn && (
        <FormField
          {...field('email', typedEmail)}
          label="Tu email"
          placeholder="Indica tu email"
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          textContentType="emailAddress"
          returnKeyType="next"
        />
      )}
      <FormField
        {...field('phone', ownDigits)}
        type="phone"
        label="Número de teléfono"
        placeholder="Ejemplo: 612 345 678"
        keyboardType="number-pad"
        autoComplete="tel-national"
        textContentType="telephoneNumber"
      />
    </View>
  );
}

/**
 * Either all three properties or none. The empty record is what allows a bare `<Title />`, which
 * then draws no icon.
 */
type TitleProps = { icon: string; label: string; onPress: () => void } | Record<string, never>;

const Title = ({ icon, label, onPress }: TitleProps) => (
  <View style={styles.row}>
    <Text.Body size="l" strong level={2} style={styles.fill}>
      Información de contacto
    </Text.Body>
    {!!icon && (
      <Icon iconName={icon} fill={neutral[600]} accessibilityLabel={label} onPress={onPress} />
    )}
  </View>
);

interface ContactRowProps {
  icon: string;
  label: string;
  value: string;
  numberOfLines?: number;
}

/**
 * `accessible` joins the row into one element, so a screen reader reads label and value together.
 * The value takes the remaining width and is cut off only when `numberOfLines` is given.
 */
export const ContactRow = ({ icon, label, value, numberOfLines }: ContactRowProps) => (
  <View accessible style={styles.row}>
    <Icon iconName={icon} width={16} height={16} fill={neutral[600]} />
    <Text.Body size="m">{label}</Text.Body>
    <Text.Body size="m" numberOfLines={numberOfLines} style={styles.value}>
      {value}
    </Text.Body>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    gap: Spacer.spacer16,
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border4,
    backgroundColor: neutral[200],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  fill: { flex: 1 },
  value: { flex: 1, textAlign: 'right' },
});
