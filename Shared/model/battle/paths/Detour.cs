namespace com.stonecrow.vyr.entities.battle;

/// <summary>How far one of the two detours around an obstacle has come. They are laid by turns.</summary>
internal struct Detour
{
    public PathWalker Walker;
    public DetourLoop Loop;

    /// <summary>Where the search for the next step begins.</summary>
    public int Dir;

    public int Steps;
    public bool AtStart;
    public bool HasWaited;
    public bool IsOver;

    /// <summary>Given up because a wall is better attacked.</summary>
    public bool IsDropped;
}
