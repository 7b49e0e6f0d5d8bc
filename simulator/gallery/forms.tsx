/*
 * Shows coins, timers, descriptions, form controls and questions as gallery pages. Most of them
 * share one scrolling frame with small titles, and keep state only where a control has to react.
 * The account form goes through a whole submission: the fields are checked, a delay takes the
 * place of a server, and then either a field gets an error or the count of sent forms goes up.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Button } from '../../src/ui/Button';
import { Coin, CoinTextType, CoinType } from '../../src/ui/Coin';
import { Description } from '../../src/ui/Description';
import { ChildFAQs, type FaqEntry } from '../../src/ui/faq/ChildFAQs';
import { KeyboardAvoidingWrapper } from '../../src/ui/forms/KeyboardAvoidingWrapper';
import { SelectInput, SelectInputTypes } from '../../src/ui/forms/SelectInput';
import { Switch } from '../../src/ui/forms/Switch';
import { TextFieldInput } from '../../src/ui/forms/TextFieldInput';
import { useForm } from '../../src/ui/forms/useForm';
import { Header } from '../../src/ui/Header';
import { Icon } from '../../src/ui/Icon';
import { ImageUrls } from '../../src/ui/ImageUrls';
import { SafeAreaViewWrapper } from '../../src/ui/SafeAreaViewWrapper';
import { Timer } from '../../src/ui/Timer';
import { tw } from '../../src/ui/tw';

const Title = ({ text }: { text: string }) => (
  <Text style={tw.style('caption text-disabled mt-4 mb-2')}>{text}</Text>
);

/**
 * The frame for pages without a header. The account form builds its own, as it has to deal with
 * the keyboard.
 */
const Page = ({ children }: { children: React.ReactNode }) => (
  <ScrollView style={tw.style('flex-1 bg-black')} contentContainerStyle={tw.style('p-4')}>
    {children}
  </ScrollView>
);

/**
 * Listed by hand, so a new type of coin appears on the page only once it is added here.
 */
const COIN_TYPES = [
  CoinType.INFLOW,
  CoinType.INFLOW_3D,
  CoinType.INFLOW_STACK,
  CoinType.INFLOW_FLIP,
  CoinType.OUTFLOW,
  CoinType.OUTFLOW_3D,
  CoinType.OUTFLOW_STACK,
];

/**
 * Most coins show the same amount, 1234567.8, so the ways of shortening or writing it out can be
 * compared side by side.
 */
const Coins = () => (
  <Page>
    <Title text="Every coin" />
    <View style={tw.style('flex-row flex-wrap gap-4')}>
      {COIN_TYPES.map((type) => (
        <Coin key={type} type={type} amount={1234567.8} />
      ))}
    </View>
    <Title text="Whole, as it is, with decimals" />
    <Coin amount={1234567.8} />
    <Coin amount={1234567.8} textType={CoinTextType.NORMAL} />
    <Coin amount={1234567.8} textType={CoinTextType.COMMA_SEPARATED_WITH_DECIMAL} />
    <Title text="A balance with its currency" />
    <Coin amount={48250} textSize="title" textColor="secondary" iconSize="8" spacing="2">
      <Text style={tw.style('subHead ml-1')}>(Ririro)</Text>
    </Coin>
    <Title text="A pack that others chose" />
    <Coin
      type={CoinType.INFLOW_STACK}
      amount={500}
      iconSize="10"
      spacing="2"
      textSize="title"
      socialProof="2.4K bought this today"
    />
  </Page>
);

function Timers() {
  // Date.now is passed uncalled and read once, so the end times stay put. Read on each render, it
  // would push every timer on this page further away whenever a new round starts.
  const [now] = useState(Date.now);
  // Used as the key of the first timer, so each round mounts a fresh one. The rounds end 4.5, 9
  // and 13.5 seconds after the page opens, and so on, each 4.5 seconds after the one before.
  const [round, setRound] = useState(1);
  // The times are chosen so that each unit has a different number: 93,784,000 ms are 1 day, 2
  // hours, 3 minutes and 4 seconds, 3,725,000 ms are 1 hour, 2 minutes and 5 seconds, and 65,000
  // ms are 1 minute and 5 seconds.
  return (
    <Page>
      <Title text="Three seconds, then the next round" />
      <Timer
        key={round}
        expirationTime={now + round * 4500}
        timerOffset={0}
        textStyle="title text-secondary"
        leftComponent={<Text style={tw.style('title')}>Round {round}</Text>}
        onEnd={() => setRound(round + 1)}
      />
      <Title text="Two units, three units, like a clock" />
      <Timer expirationTime={now + 93_784_000} timerOffset={0} />
      <Timer expirationTime={now + 93_784_000} timerOffset={0} counterLength={3} separator=" " />
      <Timer expirationTime={now + 3_725_000} timerOffset={0} withoutSuffix />
      <Title text="In a badge" />
      <Timer
        expirationTime={now + 65_000}
        timerOffset={0}
        showHourMinSec
        counterLength={3}
        containerStyle="self-start px-2 py-1 rounded-full bg-purpleButton"
        textStyle="captionBold text-white"
        leftComponent={<Icon iconUrl={ImageUrls.TIMER} iconSize="4" />}
      />
    </Page>
  );
}

/** For the bench, which counts what its seconds draw again. */
export const RunningTimer = () => <Timer expirationTime={Date.now() + 60_000} timerOffset={0} />;

const LONG_TEXT =
  'Sing, dance or cook for a week, and collect a star for each evening on which a hundred people watch you. 🌟 Whoever has seven of them on Sunday opens the festival stage, with a band of their own and a guest of their choice.';

/**
 * The same long text is shown with the default number of lines and with one, then a text that is
 * short enough to need no cutting.
 */
const Descriptions = () => (
  <Page>
    <Title text="Two lines" />
    <Description text={LONG_TEXT} />
    <Title text="One line" />
    <Description text={LONG_TEXT} noOfLines={1} seeMoreStyle="text-secondary" />
    <Title text="Short enough" />
    <Description text="Every evening at eight." />
  </Page>
);

/**
 * Serves for the errors too: as a Partial, it holds a message under the name of each field that
 * fails.
 */
type Account = { name: string; number: string; code: string; note: string };

/**
 * Takes 1.5 seconds, long enough to see the button's text while the form is being sent.
 */
const wait = () => new Promise((resolve) => setTimeout(resolve, 1500));

/**
 * Returns a message for each field that fails, and an empty object when all is well. The number
 * must be 9 to 18 digits and nothing else, so 8 digits fail, and so does a space between them. The
 * note may stay empty, as it isn't checked.
 */
function validateAccount({ name, number, code }: Account) {
  const errors: Partial<Account> = {};
  if (!name) errors.name = 'Please enter name';
  if (!/^\d{9,18}$/.test(number)) errors.number = 'Please enter valid Account Number';
  if (!code) errors.code = 'Please enter IFSC code';
  return errors;
}

function AccountForm() {
  // Counts the forms that went through. It is raised by a function of the latest count, because
  // the handler goes on after a wait and may hold an older one.
  const [sent, setSent] = useState(0);
  const { getFieldProps, handleSubmit, isSubmitting, resetForm, setSubmitError, values } =
    useForm<Account>({
      initialValues: { name: '', number: '', code: '', note: '' },
      validate: validateAccount,
      // The code NONE isn't empty, so it gets past validateAccount and fails only here. That shows
      // an error which comes from sending and not from the checks.
      async onSubmit({ code }) {
        await wait();
        // The error is given under the name of a field, as in validateAccount, so it belongs to
        // the code and not to the form as a whole.
        if (code === 'NONE') setSubmitError({ code: 'There is no bank with this code' });
        else setSent((count) => count + 1);
      },
    });
  // With taps set to handled, a press on a button works while the keyboard is open, where it would
  // otherwise just close it. The content grows to the full height, so mt-auto can push the buttons
  // to the bottom. The counter under the note repeats its maxLength of 200, and the two have to
  // change together.
  return (
    <SafeAreaViewWrapper>
      <Header title="Add Account" />
      <KeyboardAvoidingWrapper>
        <ScrollView
          style={tw.style('flex-1 bg-black')}
          contentContainerStyle={tw.style('grow p-4 gap-4')}
          keyboardShouldPersistTaps="handled"
        >
          <TextFieldInput
            {...getFieldProps('name')}
            iconUrl={ImageUrls.PERSON}
            placeholder="Account Holder Name"
          />
          <TextFieldInput
            {...getFieldProps('number')}
            iconUrl={ImageUrls.PAN_NUMBER}
            placeholder="Account Number"
            keyboardType="number-pad"
            secureTextEntry
          />
          <TextFieldInput
            {...getFieldProps('code')}
            style="ml-10"
            placeholder="IFSC Code (NONE is refused)"
            Suffix={<Icon iconUrl={ImageUrls.I_ICON} iconSize="4" />}
          />
          <TextFieldInput
            {...getFieldProps('note')}
            style="ml-10"
            containerStyle="h-28"
            inputStyle={{ textAlignVertical: 'top' }}
            placeholder="Note"
            multiline
            maxLength={200}
            Caption={
              <Text style={tw.style('caption text-disabled text-right')}>
                {values.note.length}/200
              </Text>
            }
          />
          <View style={tw.style('mt-auto gap-2')}>
            <Text style={tw.style('caption text-disabled text-center')}>Sent: {sent}</Text>
            <Button
              text="Reset"
              bgColour="darkTertiaryBackground"
              textColor="white"
              onClick={resetForm}
            />
            <Button
              text={isSubmitting ? 'Sending...' : 'Add bank A/C'}
              containerStyle="h-12"
              onClick={handleSubmit}
            />
          </View>
        </ScrollView>
      </KeyboardAvoidingWrapper>
    </SafeAreaViewWrapper>
  );
}

const SIDES = [
  { key: 'hosts', name: 'Hosts' },
  { key: 'gifters', name: 'Gifters' },
];
/**
 * The name doubles as the key, so no two periods may have the same name.
 */
const PERIODS = ['Today', 'This week', 'This month', 'Ever'].map((name) => ({ key: name, name }));

function Choices() {
  // Starts on the second side, which agrees with the selectedIndex of 1 given to both switches
  // below. The fallback is for the type checker, as the list does have a second entry.
  const [side, setSide] = useState(SIDES[1] ?? { key: '', name: '' });
  // Starts with Today. The side is merely a fallback of the same shape.
  const [period, setPeriod] = useState(PERIODS[0] ?? side);
  // Holds the name of the chosen method. Each radio button compares its own name with it, so
  // exactly one of the two is checked.
  const [method, setMethod] = useState('Bank');
  const [hasAgreed, setHasAgreed] = useState(false);
  // The first and third switches share one state, so a choice in either moves both. Where
  // tabWidths is given, it has one width for each option.
  return (
    <Page>
      <Title text="Opens on the second" />
      <Switch
        switchOptions={SIDES}
        selected={side}
        selectedIndex={1}
        tabWidths={[60, 68]}
        onSelect={setSide}
      />
      <Title text="Four options" />
      <Switch switchOptions={PERIODS} selected={period} onSelect={setPeriod} />
      <Title text="A picture in the pill" />
      <Switch
        switchOptions={SIDES}
        selected={side}
        selectedIndex={1}
        tabWidths={[110, 110]}
        switchStyle="w-[110px]"
        containerStyle="h-[34px] bg-transparent border border-disabled"
        selectedTxtStyle="text-white"
        renderActiveSwitchBg={() => <View style={tw.style('absolute inset-0 bg-purpleButton')} />}
        onSelect={setSide}
      />
      <Title text="One of several" />
      {['Bank', 'UPI'].map((name) => (
        <View key={name} style={tw.style('flex-row items-center py-2')}>
          <SelectInput
            checked={name === method}
            onClick={() => setMethod(name)}
            style={name !== method && 'border-disabled'}
          />
          <Text style={tw.style('body2 ml-3')}>{name}</Text>
        </View>
      ))}
      <Title text="Yes or no" />
      <View style={tw.style('flex-row items-center py-2')}>
        <SelectInput
          type={SelectInputTypes.CHECKBOX}
          checked={hasAgreed}
          onClick={() => setHasAgreed(!hasAgreed)}
          style="border-disabled"
        />
        <Text style={tw.style('body2 ml-3')}>Agree with all terms and conditions</Text>
      </View>
    </Page>
  );
}

/**
 * The answers try out the markup: bold, underscores and plus signs, alone and inside each other,
 * and pictures named after @@ by their key in images. The last entry has markers that cross or
 * never close, and names pictures although it has no images.
 */
const FAQS: FaqEntry[] = [
  {
    questionId: 'coins',
    question: 'How do I get coins?',
    answer:
      'Buy them in your **wallet**, or collect the __free__ ones.\n\nThey look like this:@@coin Coins of an offer ++expire++.',
    images: { coin: { url: ImageUrls.CHEERS_STACK_LG, width: 96, height: 96 } },
  },
  {
    questionId: 'banner',
    question:
      'Why does the offer on the banner say that it ends today when my friend still sees it tomorrow?',
    answer: 'Offers **differ** from ++person to **person**++.@@banner',
    images: { banner: { url: ImageUrls.ZUBI_PREMIUM_BANNER, width: 640, height: 160 } },
  },
  {
    questionId: 'odd',
    question: 'What becomes of odd markup?',
    answer: 'Open **bold, crossing __lines** and @@missing pictures: a@@ b *** end',
  },
];

export default {
  Coins,
  Timers,
  Descriptions,
  Form: AccountForm,
  Choices,
  // Has its own scroll view instead of the common frame, so the questions reach the edges without
  // its padding.
  Questions: () => (
    <ScrollView style={tw.style('flex-1 bg-black')}>
      <ChildFAQs data={FAQS} />
    </ScrollView>
  ),
};
