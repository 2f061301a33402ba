namespace LocalServer.Accounts;

internal sealed partial class PlayerAccount
{
    /// <summary>The step of the main screen's guide that comes next; 0 before the first.</summary>
    public int GuideStep { get; set; }

    /// <summary>Ids; while they name nothing, the first of the content counts.</summary>
    public int Language { get; set; }

    public int Country { get; set; }

    public int ChatLanguage { get; set; }

    public bool MayBeWatched { get; set; } = true;

    public bool WantsChatPushes { get; set; }

    /// <summary>The stars that he last gave the game; 0 for none.</summary>
    public int Rating { get; set; }

    public string Review { get; set; } = "";
}
