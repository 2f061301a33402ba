using com.stonecrow.vyr.messages.clan;

namespace LocalServer.Shop;

/// <summary>An account with premium gets more from its matches, and may show it.</summary>
internal sealed class Premium(World world)
{
    private const int ExtraCreditsPercent = 50, ExtraStars = 2;

    public void Register(Requests requests)
    {
        requests.Take<PremiumShowRequest>((player, request) => player.Account.ShowsPremium = request.ShowPremium);
        requests.Take<PremiumEnemyRequest>((player, request) => player.Account.ShowsEnemies = request.ShowEnemy);
        requests.Take<PremiumStarBonusRequest>((player, request) => player.Account.TakesPremiumStars = request.StarBonus);
        world.Configuring += (account, configuration) => configuration.PremiumConfiguration = Describe(account);
        world.Describing += (profile, description) =>
            description.ShowPremium = world.FindByProfile(profile.Id) is { HasPremium: true, ShowsPremium: true };
    }

    /// <summary>What premium adds to a match's credits and, if the player wants them, to the stars of a victory.</summary>
    public static (int Credits, int Stars) BonusOf(PlayerAccount account, int credits, int starsOfVictory) => !account.HasPremium ? default :
        (credits * ExtraCreditsPercent / 100, account.TakesPremiumStars && starsOfVictory > 0 ? ExtraStars : 0);

    /// <summary>Days are added to those that are left.</summary>
    public static void Add(Player player, int days)
    {
        var account = player.Account;
        account.PremiumEnd = (account.HasPremium ? account.PremiumEnd : World.Now).AddDays(days);
        if (player.IsAtMainScreen)
            player.Send(new PremiumConfigurationUpdate { PremiumConfiguration = Describe(account) });
    }

    private static PremiumConfiguration Describe(PlayerAccount account) => new()
    {
        Dt = account.PremiumEnd,
        ShowPremium = account.ShowsPremium,
        ShowEnemy = account.ShowsEnemies,
        GiveStarBonus = account.TakesPremiumStars,
        StarBonus = ExtraStars,
    };
}
