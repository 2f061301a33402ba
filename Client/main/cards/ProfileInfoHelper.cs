namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>What all names of players have in common. Their states are those of <see cref="ProfileChangeState"/>.</summary>
public static class ProfileInfoHelper
{
    public const string OnlineColor = "22bb22", OfflineColor = "556666", InBattleColor = "dd2222";

    private const string RoomForPremium = "     ", NoPremium = " ";

    public static Color ColorOf(int state) => TextMarkup.ColorOf(HexOf(state));

    /// <summary>The mark before a name; a clan's leader has his own.</summary>
    public static string ProfileSymbol(PublicProfile profile) => profile.Clan?.Leader?.Id == profile.Id ? "◆" : "•";

    /// <summary>Mark and name for a label; the mark has the state's colour.</summary>
    /// <param name="hasPremium">Leaves room for the badge of premium players between the two.</param>
    public static string NameWithState(PublicProfile profile, int state, bool hasPremium = false) =>
        $"{MarkOf(profile, state)}{(hasPremium ? RoomForPremium : NoPremium)}{MainUI.NameOf(profile)}";

    public static string MarkOf(PublicProfile profile, int state) => $"[{HexOf(state)}]{ProfileSymbol(profile)}[-]";

    /// <summary>Tells of everybody whose state the server sends.</summary>
    public static void AddStates(this MessageListeners listeners, Action<PublicProfile, int> onChanged)
    {
        listeners.Add<ProfileChangeState>(change => onChanged(change.Profile, change.State));
        listeners.Add<ProfileChangeStateList>(list =>
        {
            foreach (var (profile, state) in list.Changes)
                onChanged(profile, state);
        });
    }

    private static string HexOf(int state) => state switch
    {
        ProfileChangeState.ONLINE => OnlineColor,
        ProfileChangeState.BATTLE => InBattleColor,
        _ => OfflineColor,
    };
}
