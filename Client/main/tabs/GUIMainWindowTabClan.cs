namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Counts the clan's calls and news, and tells who may not join a clan why not.</summary>
public sealed class GUIMainWindowTabClan() : GUIMainWindowTab(GUIWindowType.Clan, CustomEvent.panel_clan_click)
{
    private const int RankTooLowText = 1567, OtherProfileText = 1562;

    /// <summary>Lies over the tab while it is locked.</summary>
    [FromTemplate] private GUIMainActionButton m_hint = null!;

    private static ClanConfiguration Clans => ClientMainContext.ClanConfiguration;

    public static bool HasNews() => ClientContext.ActiveProfile!.Profile.Clan != null && !string.IsNullOrEmpty(Clans.Announcement)
        && Preferences.GetInt(ClientConfiguration.Instance.PrefKeys.LastClanAnnouncement) != Clans.AnnouncementId;

    public void UpdateUnreadIndicator() => SetBadge(Clans.ClanCallCount + (HasNews() ? 1 : 0));

    public void UpdateAvailability()
    {
        if (ClientContext.ActiveProfile!.Profile.Rank.Id < Clans.ClanJoinRank.Id)
            m_hint.Show(OnClanHintLevelClick);
        else if (Clans.AnotherProfileInClan)
            m_hint.Show(OnClanHintAnotherClick);
        else
            m_hint.Hide();
    }

    private static void OnClanHintLevelClick()
    {
        var text = Texts.Format(RankTooLowText, Texts.Expand(Clans.ClanJoinRank.Str));
        ClientMainContext.Screen.GUIHint.ShowWithRankInfo(text, Clans.ClanJoinRank);
        MainTracking.Menu(CustomEvent.panel_clan_click, MainTracking.Locked);
    }

    private static void OnClanHintAnotherClick() => ClientMainContext.Screen.GUIHint.Show(Texts.Get(OtherProfileText));
}
