namespace LocalServer.Accounts;

internal sealed partial class PlayerProfile
{
    public DeedSums Deeds { get; init; } = [];

    /// <summary>The last game day on which he was here.</summary>
    public DateTime LastDay { get; set; }
}

/// <summary>How often each deed was done, in all time.</summary>
internal sealed class DeedSums : Dictionary<string, int>
{
    public new int this[string deed]
    {
        get => this.GetValueOrDefault(deed);
        set => base[deed] = value;
    }
}
