/*
 * Answers what the parts of the battle page ask in common, about scores, time, regions, prices and
 * bonuses. No answer is stored here: the properties read ClientMainContext and the server's clock
 * anew, directly or through one another, so a value holds for the moment of reading and must be
 * read again after a change. The Show methods put such values into widgets that the caller passes
 * in, and the Offer methods open a dialog and act in its callback, after they have returned.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>What all parts of the battle page read.</summary>
internal static class MapContext
{
    public const int PvpClosedText = 1969, RewardHintText = 752;

    private const int LastRankWithFlagEffect = 6;
    private const int BaseText = 1737, WinRatioText = 1738, PremiumText = 1740, ClanText = 1741;
    private const int FirstWinText = 1843, FirstWinUsedText = 1844, NoPackText = 1846, NoPremiumText = 1847, PoorText = 810, FreeText = 41042;

    public static WorldWarConfiguration War => ClientMainContext.WorldWarConfiguration;
    public static bool HasPremium => ClientMainContext.PremiumConfiguration.Dt > Utils.ServerDateTimeNow;
    public static bool ConfederationAttacks => War.Turn.Attacker.Id == Fraction.CONFEDERATION_ID;

    /// <summary>
    /// The sum is taken as long, so that two large scores can't overflow it. Scores of 300 and 100
    /// give 300 / 400 = 0.75. With no score at all the total is 0, and an even 0.5 replaces a
    /// division by zero.
    /// </summary>
    public static float ConfederationShare =>
        (long)War.Turn.ScoreConfederation + War.Turn.ScoreResistance is >= 1 and var total ? War.Turn.ScoreConfederation / (float)total : 0.5f;

    public static float AttackerShare => ConfederationAttacks ? ConfederationShare : 1 - ConfederationShare;

    /// <summary>
    /// Rounded up, so that 0.2 seconds still count as 1, and held at 0 once the end of the turn has
    /// passed.
    /// </summary>
    public static string TurnTimeLeft =>
        GUIUtils.FormatLocalizedTime(Math.Max(0, (int)Math.Ceiling((War.Turn.Finished - Utils.ServerDateTimeNow).TotalSeconds)));

    /// <summary>To the next of the moments that come every so many minutes from the first one; at such a moment itself, a whole interval.</summary>
    public static int SecondsToNext(DateTime first, int minutes)
    {
        // Fewer than one minute counts as one, which keeps the interval above zero for the
        // remainder below.
        double elapsed = (Utils.ServerDateTimeNow - first).TotalSeconds, interval = Math.Max(minutes, 1) * 60.0;
        // Before the first moment this is the time until it. After it, with 15 minutes from 12:00
        // and a clock at 12:20, elapsed is 1200, the remainder by 900 is 300, and 600 seconds are
        // left.
        return (int)Math.Round(elapsed < 0 ? -elapsed : interval - elapsed % interval);
    }

    public static string Percent(float share) => $"{share * 100:n1}%";

    public static bool IsOnTurn(WorldWarRegion? region) => region != null && region.Region.Id == War.Turn.Region.Id;

    /// <summary>
    /// False as well when there is no lock, when it is open or when it names no region.
    /// </summary>
    public static bool IsLocked(int regionId) => War.EpisodeLock is { Locked: true, Region: { } region } && region.Id == regionId;

    public static WorldWarRegion? FindRegion(int id)
    {
        // An unknown id is logged and gives null, so callers have to be ready for null.
        if (!War.Regions.TryGetValue(id, out var region))
            SCDebug.Error("No world war region with id = " + id);
        return region;
    }

    public static string NameOf(WorldWarRegion? region) => Texts.Expand(region?.Region.Name ?? "");

    public static string OwnerOf(WorldWarRegion region) => Texts.Expand(region.Owner?.Name ?? "");

    public static string TitleOf(MissionDescription mission) =>
        ClientMainContext.LocalizationContext.GetLocalizedMission(mission).Name.ToUpperIgnoreTurkish().Replace("- ", "");

    /// <summary>What the credits of a victory are made of.</summary>
    public static string RewardHint(BattlePvPPrices mode) =>
        Texts.Get(RewardHintText) + Texts.Format(BaseText, mode.Reward)
        + Texts.Format(WinRatioText, mode.Bonus, $"{War.Prices.WinratioCurrent / 100f:N2}", War.Prices.WinratioCurrent)
        + BonusLine(ClanText, MainUI.Player.Clan != null ? War.Prices.ClanBonus : 0) + BonusLine(PremiumText, HasPremium ? War.Prices.PremiumBonus : 0);

    public static string CostOf(int price) => price == 0 ? Texts.Get(FreeText) : price.ToString();

    /// <summary>
    /// The possible bonus comes first, then a line for each thing that lowers it or is missing:
    /// already used up, no second pack, no premium.
    /// </summary>
    public static string FirstWinHint => Texts.Format(FirstWinText, War.Prices.FirstWinBonusPossible)
        + (War.Prices.FirstWinBonus == 0 ? Texts.Get(FirstWinUsedText) : "")
        + (ClientMainContext.SaleConfiguration.SecondPackPurchased ? "" : Texts.Get(NoPackText))
        + (HasPremium ? "" : Texts.Get(NoPremiumText));

    /// <summary>
    /// An amount of zero or less leaves the whole line out, so RewardHint can add its lines without
    /// asking first.
    /// </summary>
    public static string BonusLine(int textId, int amount) => amount > 0 ? Texts.Format(textId, amount) : "";

    public static bool HasFirstWinBonus => War.Prices.FirstWinBonusPossible > 0;

    /// <summary>Bright while the day's first win still brings a bonus, which beginners are shown with an effect. Not there on servers without one.</summary>
    public static void ShowFirstWin(UISprite flag, SceneObject effect)
    {
        // FirstWinBonus is what can still be won today and FirstWinBonusPossible what the server
        // grants at all: the first sets brightness and effect, the second whether the flag is
        // there.
        var hasBonus = War.Prices.FirstWinBonus > 0;
        flag.SetActive(HasFirstWinBonus);
        flag.Alpha = hasBonus ? 1 : 0.3f;
        effect.SetActive(hasBonus && MainUI.Player.Rank.Id <= LastRankWithFlagEffect);
    }

    public static void ShowShares(UIProgressBar confederation, UIProgressBar resistance, Transform bars, bool isMirrored)
    {
        (confederation.Value, resistance.Value) = (ConfederationShare, 1 - ConfederationShare);
        // A negative X scale turns the bars round without swapping their values. X is replaced
        // rather than multiplied, so repeated calls don't flip them back.
        bars.LocalScale = bars.LocalScale with { X = isMirrored ? -1 : 1 };
    }

    public static void OfferCredits() => MainUI.Screen.DialogWindow.Show(Texts.Get(PoorText), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroError, args =>
    {
        if (args.Result == GUIDialogWindowResult.Ok)
            GUIMainWindowHelper.SelectMainMenu("shop;cash");
    });

    public static void OfferUpdate(int textId) => MainUI.Screen.DialogWindow.Show(Texts.Get(textId), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroError, args =>
    {
        if (args.Result != GUIDialogWindowResult.Ok)
            return;
        if (ClientContext.UpdateClientInfo is { } update)
            DeviceInfo.OpenUrl(update.Url);
        else
            SCDebug.Error("UpdateClientInfo == null");
    });
}
