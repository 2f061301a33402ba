/*
 * Feeds the clan tab's badge and decides when the tab is closed. SetUp subscribes one recount to
 * two clan events and runs it once at the start; OnDestroyed removes both subscriptions.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Counts the clan's calls and news, and tells who may not join a clan why not.</summary>
public sealed class GUIMainWindowTabClan() : GUIMainWindowTab(GUIWindowType.Clan, CustomEvent.panel_clan_click)
{
    private const int OtherProfileText = 1562;

    /// <summary>
    /// The first reason that isn't null wins, so another profile's clan is looked at only once the
    /// base and the rank have nothing to object.
    /// </summary>
    public override string? ClosedBecause =>
        base.ClosedBecause ?? BelowRank(Clans.ClanJoinRank.Id) ?? (Clans.AnotherProfileInClan ? Texts.Get(OtherProfileText) : null);

    private static ClanConfiguration Clans => ClientMainContext.ClanConfiguration;

    public static bool HasNews() => ClientContext.ActiveProfile!.Profile.Clan != null && !string.IsNullOrEmpty(Clans.Announcement)
        && Preferences.GetInt(ClientConfiguration.Instance.PrefKeys.LastClanAnnouncement) != Clans.AnnouncementId;

    /// <summary>
    /// Unread news adds one however long it is: three calls and news show 4.
    /// </summary>
    public void UpdateUnreadIndicator() => SetBadge(Clans.ClanCallCount + (HasNews() ? 1 : 0));

    protected override void SetUp()
    {
        ClientMainContext.Screen.Clans.Changed += UpdateUnreadIndicator;
        ClientMainContext.Screen.Clans.Counted += UpdateUnreadIndicator;
        UpdateUnreadIndicator();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        ClientMainContext.Screen.Clans.Changed -= UpdateUnreadIndicator;
        ClientMainContext.Screen.Clans.Counted -= UpdateUnreadIndicator;
    }
}
