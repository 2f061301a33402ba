namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>What all parts of the battle page read.</summary>
internal static class MapContext
{
    public const int PvpClosedText = 1969;

    private const int LastRankWithFlagEffect = 6;

    public static WorldWarConfiguration War => ClientMainContext.WorldWarConfiguration;
    public static PublicProfile OwnProfile => ClientContext.ActiveProfile!.Profile;
    public static bool ConfederationAttacks => War.Turn.Attacker.Id == Fraction.CONFEDERATION_ID;

    public static float ConfederationShare =>
        (long)War.Turn.ScoreConfederation + War.Turn.ScoreResistance is >= 1 and var total ? War.Turn.ScoreConfederation / (float)total : 0.5f;

    public static float AttackerShare => ConfederationAttacks ? ConfederationShare : 1 - ConfederationShare;

    public static string TurnTimeLeft => GUIUtils.FormatLocalizedTime(Math.Max(0, (int)Math.Ceiling((War.Turn.Finished - Utils.ServerDateTimeNow).TotalSeconds)));

    public static string Percent(float share) => $"{share * 100:n1}%";

    public static bool IsOnTurn(WorldWarRegion? region) => region != null && region.Region.Id == War.Turn.Region.Id;

    public static bool IsLocked(int regionId) => War.EpisodeLock is { Locked: true, Region: { } region } && region.Id == regionId;

    public static WorldWarRegion? FindRegion(int id)
    {
        if (!War.Regions.TryGetValue(id, out var region))
            SCDebug.Error("No world war region with id = " + id);
        return region;
    }

    public static string NameOf(WorldWarRegion? region) => Texts.Expand(region?.Region.Name ?? "");

    public static string OwnerOf(WorldWarRegion region) => Texts.Expand(region.Owner?.Name ?? "");

    public static string TitleOf(MissionResult mission) =>
        ClientMainContext.LocalizationContext.GetLocalizedMission(mission.Description).Name.ToUpperIgnoreTurkish().Replace("- ", "");

    /// <summary>Bright while the day's first win still brings a bonus, which beginners are shown with an effect.</summary>
    public static void ShowFirstWin(UISprite flag, SceneObject effect)
    {
        var hasBonus = War.Prices.FirstWinBonus > 0;
        flag.Alpha = hasBonus ? 1 : 0.3f;
        effect.SetActive(hasBonus && OwnProfile.Rank.Id <= LastRankWithFlagEffect);
    }

    public static void ShowShares(UIProgressBar confederation, UIProgressBar resistance, Transform bars, bool isMirrored)
    {
        (confederation.Value, resistance.Value) = (ConfederationShare, 1 - ConfederationShare);
        bars.LocalScale = bars.LocalScale with { X = isMirrored ? -1 : 1 };
    }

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
