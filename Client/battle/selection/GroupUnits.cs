namespace com.stonecrow.vyr.scenes.battle;

/// <summary>One of the numbered groups. A unit is in one group at most.</summary>
public class GroupUnits(int index)
{
    public int Index => index;
    public List<ClientUnit> Units { get; } = [];
    public bool IsEmpty => Units.Count == 0;

    /// <summary>The present selection came from this group.</summary>
    public bool IsSelected { get; set; }

    /// <summary>Changes with the members.</summary>
    public int Version { get; set; } = ClientBattleContext.NextVersion;
}
