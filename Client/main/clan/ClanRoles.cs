namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>What the player is in his clan.</summary>
public static class ClanRoles
{
    public static PublicClan Clan => MainUI.Player.Clan;

    public static bool IsLeader => Clan?.Leader.Id == MainUI.Player.Id;

    public static bool IsDeputy => !IsLeader && Clan?.Deputy?.Id == MainUI.Player.Id;

    public static bool MayAdmit => IsLeader || (IsDeputy && Clan.DeputyRights.JoinAvailable);

    public static bool MayExclude => IsLeader || (IsDeputy && Clan.DeputyRights.ExcludeAvailable);

    /// <summary>The clan itself is told only once a session.</summary>
    public static void Count(int newMembers)
    {
        if (Clan != null)
            Clan.Amount += newMembers;
    }

    /// <summary>A clan without one names its leader in his place.</summary>
    public static bool HasDeputy => Clan?.Deputy != null && Clan.Deputy.Id != Clan.Leader.Id;
}
