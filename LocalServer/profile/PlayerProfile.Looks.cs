namespace LocalServer.Accounts;

internal sealed partial class PlayerProfile
{
    /// <summary>0 for the usual one of his faction.</summary>
    public int Head { get; set; }
}
