namespace LocalServer;

/// <summary>The settings that belong to the account rather than to a device.</summary>
internal sealed class PlayerSettings(World world)
{
    public void Register(Requests requests)
    {
        requests.Handle<ChangeLocaleRequest, ChangeLocaleAnswer>(ChangeLocale);
        requests.Handle<ChangeCountryRequest, ChangeCountryAnswer>(ChangeCountry);
        requests.Command("FRIENDS_OB_SETTING", (_, _) => null);
    }

    private ChangeLocaleAnswer ChangeLocale(Player player, ChangeLocaleRequest request)
    {
        if (world.Content.Localization.Locales.Find(locale => locale.Language == request.Locale?.Language) is not { } locale)
            return new ChangeLocaleAnswer { Status = ChangeLocaleAnswer.STATUS_NO_LOCALE_FOUND };
        player.Account.Language = locale.Language;
        return new ChangeLocaleAnswer { Locale = locale };
    }

    private ChangeCountryAnswer ChangeCountry(Player player, ChangeCountryRequest request)
    {
        var country = world.Content.Profile.Countries.Find(country => country.Id == request.Country?.Id) ?? throw new Refusal("There is no such country.");
        player.Account.Country = country.Id;
        return new ChangeCountryAnswer { Country = country };
    }
}
