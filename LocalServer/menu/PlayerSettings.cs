/*
 * Stores on the account what a client chooses for itself: language, country, chat language,
 * watching, pushes and a rating with a review. Register ties each request to a handler, which
 * checks the value against the content or a limit before writing it to the account. Register also
 * subscribes Describe to the world's Configuring event, and that is how chat language and push
 * choice get back to the client.
 */
using System.Text.Json;

namespace LocalServer;

/// <summary>The settings that belong to the account rather than to a device.</summary>
internal sealed class PlayerSettings(World world)
{
    /// <summary>
    /// A longer review is cut to its first 500 chars, not refused.
    /// </summary>
    private const int MostStars = 5, LongestReview = 500;

    public void Register(Requests requests)
    {
        requests.Handle<ChangeLocaleRequest, ChangeLocaleAnswer>(ChangeLocale);
        requests.Handle<ChangeCountryRequest, ChangeCountryAnswer>(ChangeCountry);
        requests.Command("FRIENDS_OB_SETTING", AllowWatching);
        requests.Handle<ChangeLanguageChatRequest, ChangeLanguageChatAnswer>(ChangeChatLanguage);
        requests.Take<PushSwitcher>(SwitchPushes);
        requests.Take<RateGameAnswer>(Rate);
        requests.Take<RateReviewRequest>((player, request) => player.Account.Review = string.Concat((request.Review ?? "").Take(LongestReview)));
        world.Configuring += Describe;
    }

    /// <summary>
    /// A stored id that matches no language gives the first one, so a new account with 0 needs no
    /// setup. The list must not be empty, because languages[0] is evaluated even when a match
    /// exists.
    /// </summary>
    public static int ChatLanguageOf(World world, PlayerAccount account)
    {
        var languages = world.Content.Profile.Languages;
        return languages.FirstOrDefault(language => language.Chat == account.ChatLanguage, languages[0]).Chat;
    }

    /// <summary>
    /// Sends the language that counts, which can differ from the id stored on the account.
    /// </summary>
    private void Describe(PlayerAccount account, UserConfiguration configuration)
    {
        configuration.CurrentProfile.Language = ChatLanguageOf(world, account);
        configuration.PushParameters = new PushParameters { AllChatPush = account.WantsChatPushes };
    }

    private static JsonNode? AllowWatching(Player player, JsonNode parameters)
    {
        // Just a JSON true allows watching; a missing value, null, 1 or the text "true" forbids
        // it.
        player.Account.MayBeWatched = parameters["obOpen"]?.GetValueKind() == JsonValueKind.True;
        return null;
    }

    /// <summary>No stars mean "ask me later", which leaves an earlier rating alone.</summary>
    private static void Rate(Player player, RateGameAnswer rating)
    {
        if (rating.Value is > 0 and <= MostStars)
            player.Account.Rating = rating.Value;
    }

    private static void SwitchPushes(Player player, PushSwitcher request)
    {
        // Other kinds of push leave the account as it is.
        if (request.PushType == PushParameters.ALL_CHAT)
            player.Account.WantsChatPushes = request.Checked;
    }

    private ChangeLanguageChatAnswer ChangeChatLanguage(Player player, ChangeLanguageChatRequest request)
    {
        if (!world.Content.Profile.Languages.Exists(language => language.Chat == request.Language))
            throw new Refusal(ChangeLanguageChatAnswer.STATUS_COULD_NOT_CHANGE_LANGUAGE);
        player.Account.ChatLanguage = request.Language;
        return new ChangeLanguageChatAnswer { Language = request.Language };
    }

    private ChangeLocaleAnswer ChangeLocale(Player player, ChangeLocaleRequest request)
    {
        // A request without a locale compares with null, matches nothing and gets the same status
        // as an unknown language.
        if (world.Content.Localization.Locales.Find(locale => locale.Language == request.Locale?.Language) is not { } locale)
            return new ChangeLocaleAnswer { Status = ChangeLocaleAnswer.STATUS_NO_LOCALE_FOUND };
        player.Account.Language = locale.Language;
        return new ChangeLocaleAnswer { Locale = locale };
    }

    private ChangeCountryAnswer ChangeCountry(Player player, ChangeCountryRequest request)
    {
        // The refusal is thrown before the account is touched, so the former country stays.
        var country = world.Content.Profile.Countries.Find(country => country.Id == request.Country?.Id) ?? throw new Refusal("There is no such country.");
        player.Account.Country = country.Id;
        return new ChangeCountryAnswer { Country = country };
    }
}
